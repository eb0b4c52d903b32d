/*
 * Shows the result of a round, with an Mrec ad where ads allow it, and closes on the button or
 * when the timer expires. Initialize puts the result into a data source, which AttachView connects
 * to the view, and OnViewReady decides about the ad.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.IRoundResultDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows what a round brought, until the player goes on or has waited long enough.</summary>
public sealed class RoundResultDialogPresenter : IRoundResultDialogPresenter
{
    private const string MrecPlacement = "Mrec_RoundEndDialog";

    /// <summary>
    /// Needs the application instance to exist before this presenter is created, because the field
    /// is filled during construction.
    /// </summary>
    private readonly IAdsModel _adsModel = ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
    private readonly DataSource<RoundResultViewModel> _gameResult = new();
    private readonly CompositeDisposable _disposables = [];
    private IRoundResultDialogView? _view;

    public void AttachView(IRoundResultDialogView view)
    {
        _disposables.Clear();
        _view = view;
        _disposables.Add(_gameResult.Subscribe(view.SetRoundResult));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    public void Initialize(RoundResultViewModel? roundResult)
    {
        // A null result is ignored, so one accepted earlier is kept.
        if (roundResult is not null)
            _gameResult.Accept(roundResult);
    }

    public void OnViewReady()
    {
        if (_adsModel.IsAdsEnabled() && !_adsModel.IsAdRemoved(AdType.Mrec))
            _view?.ShowMrecAd(MrecPlacement);
    }

    public void OnBtnContinueClick() => Finish();

    public void OnTimerExpire() => Finish();

    /// <summary>
    /// Common end for button and timer: the ad is closed before the dialog that shows it, whether
    /// or not one was requested.
    /// </summary>
    private void Finish()
    {
        _view?.CloseMrecAd();
        _view?.Close();
    }
}
