/*
 * Drives the screen after a game: Initialize keeps the result, records the played game as the
 * session's last and fills the view, and the later callbacks decide from the kept result. A view
 * must be attached before Initialize, because what a missing view was not shown is not sent again.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using static Kestrova.Common.Presentation.Presenters.IGameResultContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows how the game ended, and leads on from there.</summary>
public sealed class GameResultPresenter : IGameResultPresenter
{
    private readonly ISessionDataModel _sessionDataModel = new SessionDataModel();
    private GameResultViewModel? _gameResult;
    private IGameResultView? _view;

    public void AttachView(IGameResultView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(GameResultViewModel gameResult)
    {
        _gameResult = gameResult;
        _sessionDataModel.LastPlayedGame().Set(GameIdConverter.ToBrindleGameId(gameResult.Result.PlayedGame));
        _view?.SetGameResult(gameResult);
        _view?.SetMainPlayerProfile(BrindlePlayerViewModelMapper.Default.Map(gameResult.MainPlayer));
    }

    public void OnViewReady()
    {
        // The pattern also fails on null, so before Initialize no sound is played.
        if (_gameResult is { IsMainPlayerWins: true })
            _view?.PlayOnWinSfx();
    }

    public void OnBtnContinueClick()
    {
        // A missing result counts as no lobby game and leads to the main menu.
        if (_gameResult is { IsLobbyGame: true })
            _view?.OpenLobby();
        else
            _view?.OpenMainMenu(MainMenuPage.Tourney, withStartNewGameOption: true);
    }

    public void OnGameResultCardClick()
    {
        if (_gameResult is not null)
            _view?.OpenGameResults(_gameResult);
    }
}
