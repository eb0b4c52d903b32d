/*
 * Backs a dialog in which testers switch ad test mode, logging, sandbox mode, easy mode and the
 * sandbox tournament. A click changes the setting where it is kept, then reads it back for the
 * view, so the switch shows the stored state. Sandbox mode takes another path: its click only
 * toggles, and the subscription from AttachView reports the outcome. AttachView must come before
 * OnViewReady, or the first states have no view to go to.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IInternalTestingDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Flips the testers' switches where they are kept, and shows what came of it.</summary>
public sealed class InternalTestingDialogPresenter : IInternalTestingDialogPresenter
{
    private readonly CompositeDisposable _disposables = new();
    private readonly IAdsModel _adsModel;
    private readonly IAppsflyerRepository _appsflyerRepository;
    private readonly IZandleSettingsModel _settingsModel;
    private readonly IZandleInternalTestingModel _internalTestingModel;
    private readonly IZandleTournamentsRepository _tournamentsRepository;
    private IInternalTestingDialogView? _view;

    public InternalTestingDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var factory = application.GetInteractorsFactory();
        _adsModel = factory.CreateAdsModel();
        _settingsModel = factory.CreateSettingsModel();
        _internalTestingModel = factory.CreateInternalTestingModel();
        _appsflyerRepository = application.GetRepositoriesFactory().CreateAppsflyerRepository();
        _tournamentsRepository = application.GetRepositoriesFactory().CreateTournamentsRepository();
    }

    /// <summary>Ads and attribution log together; one that logs alone is enough to call it on.</summary>
    private bool IsLoggingEnabled
    {
        // Two separate settings stand behind one switch, and the getter joins them with an or, so
        // they may differ until the setter has written both.
        get => _adsModel.IsAdLoggingEnabled() || _appsflyerRepository.IsLoggingEnabled;
        set
        {
            _adsModel.SetAdLoggingEnabled(value);
            _appsflyerRepository.IsLoggingEnabled = value;
        }
    }

    public void AttachView(IInternalTestingDialogView view)
    {
        _view = view;
        _disposables.Clear();
        // The handler is a method of this very view, not of the field, so the subscription has to
        // be cleared before another view takes over.
        _disposables.Add(_settingsModel.IsSandboxModeEnabled().Subscribe(view.SetSandboxModeEnabled));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
    }

    /// <summary>
    /// Sends the states that have no subscription. Sandbox mode is absent because AttachView
    /// already listens to it.
    /// </summary>
    public void OnViewReady()
    {
        _view?.SetAdsTestModeEnabled(_adsModel.IsAdTestModeEnabled());
        _view?.SetLoggingEnabled(IsLoggingEnabled);
        _view?.SetEasyModeEnabled(_internalTestingModel.IsEasyModeEnabled());
        _view?.SetSandboxTournamentEnabled(_tournamentsRepository.IsSandboxTournamentEnabled);
    }

    public void OnBtnAdsTestModeClick()
    {
        _adsModel.ToggleAdTestMode();
        _view?.SetAdsTestModeEnabled(_adsModel.IsAdTestModeEnabled());
    }

    public void OnBtnLoggingClick()
    {
        // With ad logging on and attribution logging off the getter gives true, so the click
        // writes false to both; the next click turns both on. The view is then given the value
        // read back.
        IsLoggingEnabled = !IsLoggingEnabled;
        _view?.SetLoggingEnabled(IsLoggingEnabled);
    }

    /// <summary>
    /// No call to the view is needed here, since the subscription passes the new value on.
    /// </summary>
    public void OnBtnSandboxModeClick() => _settingsModel.ToggleSandboxMode();

    public void OnBtnEasyModeClick()
    {
        _internalTestingModel.ToggleEasyMode();
        _view?.SetEasyModeEnabled(_internalTestingModel.IsEasyModeEnabled());
    }

    public void OnBtnSandboxTournamentClick()
    {
        _tournamentsRepository.IsSandboxTournamentEnabled = !_tournamentsRepository.IsSandboxTournamentEnabled;
        _view?.SetSandboxTournamentEnabled(_tournamentsRepository.IsSandboxTournamentEnabled);
    }

    public void OnBtnCloseClick() => _view?.Close();
}
