/*
 * Turns each game event into calls to the handlers for starts and ends of games and rounds. Report
 * takes the winner from the snapshot and the room's kind from the repository, but remembers
 * between calls whether the last player action happened in an online room. Events must therefore
 * arrive in the order of play.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>Tells those who count what happens at a table.</summary>
public sealed class GameReports(
    IGameRepository gameRepository,
    IGameStartHandlerFunction gameStart,
    IGameEndHandlerFunction gameEnd,
    ILobbyGameStartHandlerFunction lobbyGameStart,
    ILobbyGameEndHandlerFunction lobbyGameEnd,
    IRoundStartHandlerFunction roundStart,
    IRoundEndHandlerFunction roundEnd)
{
    /// <summary>
    /// Written at each PlayerAction, read at RoundOver and GameOver; false until somebody has
    /// acted.
    /// </summary>
    private bool _isWithRealUser;

    public GameReports(IGameRepository gameRepository) : this(
        gameRepository,
        GameStartHandlerFunction.Default,
        GameEndHandlerFunction.Default,
        LobbyGameStartHandlerFunction.Default,
        LobbyGameEndHandlerFunction.Default,
        RoundStartHandlerFunction.Default,
        RoundEndHandlerFunction.Default)
    {
    }

    public void Report(GameEventId id, GameState state, string mainPlayerId)
    {
        var game = GameIdConverter.ToBrindleGameId(state.Game);
        // Looks at the last round in the snapshot, so at RoundOver that must be the round just
        // ended. With no rounds yet nobody has won. At GameOver the last round stands for the
        // whole game.
        var hasWon = state.RoundResults.Count > 0 && state.RoundResults[^1].WinnerId == mainPlayerId;
        switch (id)
        {
            case GameEventId.GameStart:
                gameStart.Execute(game, gameRepository.IsRoomOnline());
                // A lobby game is reported twice, as a game and as a lobby game; the same goes for
                // its end.
                if (gameRepository.IsRoomLobby())
                    lobbyGameStart.Execute(game);
                break;
            case GameEventId.RoundStart:
                roundStart.Execute(game, gameRepository.IsRoomOnline());
                break;
            case GameEventId.PlayerAction:
                // By the end of the round the other may have left.
                _isWithRealUser = gameRepository.IsRoomOnline();
                break;
            case GameEventId.RoundOver:
                roundEnd.Execute(game, hasWon, _isWithRealUser, _isWithRealUser);
                break;
            case GameEventId.GameOver:
                gameEnd.Execute(game, _isWithRealUser, hasWon);
                if (gameRepository.IsRoomLobby())
                    lobbyGameEnd.Execute(game);
                break;
        }
    }
}
