using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>What a match costs, and what comes of it.</summary>
public interface IGameHandlerModel
{
    IProperty<float> WinScoreMultiplier();

    IProperty<int> PaidGamePrice();

    IProperty<BrindlePlayer> MainPlayer();

    IProperty<BrindlePlayer> OpponentPlayer();

    ISource<GameResult> OnFinishGame();

    /// <param name="roomId">The server's room where the game runs. Whoever comes back to that room does not pay again.</param>
    /// <param name="running">The game, where it has begun already: whoever leaves before its next event loses it too.</param>
    void SetGameStarted(GameId gameId, bool freeGame, string roomId = "", GameState? running = null);

    void HandleGameEvent(GameEvent gameEvent);

    void HandleMainPlayer(BrindlePlayer player);

    void HandleOpponentPlayer(BrindlePlayer player);

    void FinishGame();

    void PlayerQuitGame();
}
