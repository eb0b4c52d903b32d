/*
 * Turns the player's choice, the timer and the ad's outcome into one boolean for closing the
 * dialog, true meaning a revive. A positive click opens the ad dialog, and from then on the ad's
 * result decides instead of the timer.
 */
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IReviveGameDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Trades an ad for a revive. Without an answer in time the game is over.</summary>
public sealed class ReviveGameDialogPresenter : IReviveGameDialogPresenter
{
    private const int WatchAdForReviveGameRequestCode = 1;

    private readonly IReviveGameModel _reviveGameModel =
        IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateReviveGameModel();

    private IReviveGameDialogView? _view;
    /// <summary>
    /// Set by the positive click and not reset, so a timer that runs out during the ad cannot close
    /// the dialog under it.
    /// </summary>
    private bool _hasPositiveIntentions;

    public void AttachView(IReviveGameDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView(ReviveGameDialogViewModel reviveGameDialog) => _view?.SetTimer(reviveGameDialog.TimerDuration);

    public void OnBtnPositiveClick()
    {
        _hasPositiveIntentions = true;
        _view?.OpenAdDialog(new AdDialogViewModel(WatchAdForReviveGameRequestCode, _reviveGameModel.GetAdEventsArgs().Ads));
    }

    public void OnBtnNegativeClick() => _view?.Close(false);

    public void OnBtnCancelClick() => _view?.Close(false);

    public void OnTimerExpire()
    {
        if (!_hasPositiveIntentions)
            _view?.Close(false);
    }

    public void OnAdDialogResult(AdDialogResult adDialogResult)
    {
        // Results of other requests are ignored. An ad that did not succeed closes with false,
        // just like a refusal.
        if (adDialogResult.RequestCode == WatchAdForReviveGameRequestCode)
            _view?.Close(adDialogResult.Success);
    }
}
