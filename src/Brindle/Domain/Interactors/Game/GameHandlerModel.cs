using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IGameHandlerModel"/>
public sealed class GameHandlerModel : IGameHandlerModel
{
    public IProperty<float> WinScoreMultiplier() => throw new NotImplementedException();

    public IProperty<int> PaidGamePrice() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> MainPlayer() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> OpponentPlayer() => throw new NotImplementedException();

    public ISource<GameResult> OnFinishGame() => throw new NotImplementedException();

    public void SetGameStarted(GameId gameId, bool freeGame) => throw new NotImplementedException();

    public void HandleGameEvent(GameEvent gameEvent) => throw new NotImplementedException();

    public void HandleMainPlayer(BrindlePlayer player) => throw new NotImplementedException();

    public void HandleOpponentPlayer(BrindlePlayer player) => throw new NotImplementedException();

    public void FinishGame() => throw new NotImplementedException();

    public void PlayerQuitGame() => throw new NotImplementedException();
}
