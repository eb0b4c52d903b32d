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
        _tournamentsRepository = application.GetRepositoriesFactory().CreateTournamentsRepository();
    }

    public void AttachView(IInternalTestingDialogView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_settingsModel.IsSandboxModeEnabled().Subscribe(view.SetSandboxModeEnabled));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
    }

    public void OnViewReady()
    {
        _view?.SetAdsTestModeEnabled(_adsModel.IsAdTestModeEnabled());
        _view?.SetEasyModeEnabled(_internalTestingModel.IsEasyModeEnabled());
        _view?.SetSandboxTournamentEnabled(_tournamentsRepository.IsSandboxTournamentEnabled);
    }

    public void OnBtnAdsTestModeClick()
    {
        _adsModel.ToggleAdTestMode();
        _view?.SetAdsTestModeEnabled(_adsModel.IsAdTestModeEnabled());
    }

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
