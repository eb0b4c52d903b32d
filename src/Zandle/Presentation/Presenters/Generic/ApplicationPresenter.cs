/*
 * Chooses the first screen after the start. OnCreateView initializes the localization, and
 * OnViewReady then opens the consent flow or the launcher.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Interactors.Models;
using static Kestrova.Zandle.Presentation.Presenters.IApplicationContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Asks a new player for consent first, and sends any other to the launcher.</summary>
public sealed class ApplicationPresenter : IApplicationPresenter
{
    private readonly ILocalizationRepository _localizationRepository;
    private readonly IAppTrackingFlowModel _appTrackingFlowModel;
    private IApplicationView? _view;

    public ApplicationPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _localizationRepository = application.GetRepositoriesFactory().CreateLocalizationRepository();
        _appTrackingFlowModel = application.GetInteractorsFactory().CreateAppTrackingFlowModel();
    }

    public void AttachView(IApplicationView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() => _localizationRepository.Initialize();

    public void OnViewReady()
    {
        // Only missing user agreements lead into the flow. A player who has agreed goes straight
        // to the launcher, even if the tracking question is still open, and false tells the
        // launcher that no tracking reward is owed.
        if (_appTrackingFlowModel.NeedRequestUserAgreements())
            _view?.OpenAppTrackingFlow();
        else
            _view?.OpenLauncher(new(AppTrackingAccepted: false));
    }
}
