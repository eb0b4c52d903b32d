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

    void SetGameStarted(GameId gameId, bool freeGame);

    void HandleGameEvent(GameEvent gameEvent);

    void HandleMainPlayer(BrindlePlayer player);

    void HandleOpponentPlayer(BrindlePlayer player);

    void FinishGame();

    void PlayerQuitGame();
}
