using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IApplicationContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Starts the services and sends a new player to the tutorial, and any other to the game, where it was left.</summary>
public sealed class ApplicationPresenter : IApplicationPresenter
{
    private readonly ILocalizationRepository _localizationRepository;
    private readonly ZandleStartModel _startModel;
    private IApplicationView? _view;

    public ApplicationPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _localizationRepository = application.GetRepositoriesFactory().CreateLocalizationRepository();
        _startModel = application.GetInteractorsFactory().CreateStartModel();
    }

    public void AttachView(IApplicationView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() => _localizationRepository.Initialize();

    public void OnViewReady()
    {
        _startModel.Start();
        if (_startModel.IsTutorialCompleted)
            _view?.OpenGame(new GameViewModel(_startModel.FindSavedGame(), DailyChallengeGameProperties.None, null));
        else
            _view?.OpenTutorial();
    }
}
