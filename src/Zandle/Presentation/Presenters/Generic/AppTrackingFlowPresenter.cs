using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IAppTrackingFlowContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Asks for what is still missing each time an answer has been given, and opens the launcher when nothing is.</summary>
public sealed class AppTrackingFlowPresenter : IAppTrackingFlowPresenter
{
    private const double SecondsUntilAnswer = 0.1;

    private readonly IAppTrackingFlowModel _model;
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private IAppTrackingFlowView? _view;

    public AppTrackingFlowPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _model = application.GetInteractorsFactory().CreateAppTrackingFlowModel();
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
    }

    /// <summary>Whether the system has been told to ask. A platform that asks for tracking sets it.</summary>
    public bool AppTrackingRequested { get; set; }

    public void AttachView(IAppTrackingFlowView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() => RequestConsents();

    /// <summary>The system's own question takes the focus away and gives it back with the answer.</summary>
    public void OnViewFocus(bool focus) => TakeAnswer(focus).Forget();

    public void OnUserAgreementsDialogClosed() => RequestConsents();

    /// <summary>What follows is the system's question.</summary>
    public void OnAppTrackingDialogClosed()
    {
    }

    public void OnAppTrackingRewardDialogClosed() => RequestConsents();

    private async Task TakeAnswer(bool focus)
    {
        await Clock.Delay(SecondsUntilAnswer);
        if (focus || !AppTrackingRequested || _model.NeedRequestAppTracking())
            return;
        if (_model.NeedShowAppTrackingReward())
        {
            _playerPrefsRepository.AppTrackingRewardShown = true;
            _view?.OpenAppTrackingRewardDialog();
        }
        else
        {
            OpenLauncher();
        }
    }

    private void RequestConsents()
    {
        if (_model.NeedRequestUserAgreements())
            _view?.OpenUserAgreementsDialog();
        else if (_model.NeedRequestAppTracking() && !AppTrackingRequested)
            _view?.OpenAppTrackingDialog();
        else
            OpenLauncher();
    }

    private void OpenLauncher() => _view?.OpenLauncher(new(AppTrackingAccepted: false));
}
