using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Logs;
using Kestrova.Platform.Store;
using static Kestrova.Common.Presentation.Presenters.IRateAppContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Remembers that the player was asked, and hands over to the store when they want to rate the game.</summary>
public class RateAppPresenter(IRateAppModel rateAppModel) : IRateAppPresenter
{
    private IRateAppView? _view;

    public void AttachView(IRateAppView view) => _view = view;

    public void DetachView() => _view = null;

    public async void OnViewReady()
    {
        rateAppModel.UpdateReviewState();
        // Without the question there is nothing to see here, and nothing that the player could close.
        if (_view is not null && !await _view.OpenRateAppDialog())
            _view?.Close();
    }

    public void OnRateAppDialogResult(RateAppDialogResultVariant result)
    {
        if (result == RateAppDialogResultVariant.Rate)
            RequestReview().Forget();
        _view?.Close();
    }

    /// <summary>Goes on when the screens have closed. A store that does not want to ask is no trouble of the player's.</summary>
    private async Task RequestReview()
    {
        rateAppModel.IsUserRatedApp = true;
        try
        {
            if (StorePlatform.Reviews is { } reviews && await reviews.RequestReviewFlow())
                reviews.LaunchReviewFlow();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
