using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>The rules of the game, and one game that is played by them.</summary>
public sealed class BrindleGameModel(IGameClock clock)
{
    public const string GameManagerInstigatorId = "GameManager";

    public ISource<GameState> GetGameStateObservalbe() => throw new NotImplementedException(clock.ToString());

    public ISource<GameEvent> GetGameEventsObservable() => throw new NotImplementedException();
}
