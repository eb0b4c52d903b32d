using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.AI;

/// <summary>Plays a seat on its own: every turn under autopilot, else the turns that it is asked to finish.</summary>
public class Agent(string playerId, IBrindleGameController gameController, BrindleGameModel gameModel, IGameClock clock) : IDisposable
{
    public string PlayerId { get; } = playerId;

    public bool IsActive => throw new NotImplementedException();

    public void SetAutopilot(bool autopilot) => throw new NotImplementedException();

    public void SetMissChance(int missChance) => throw new NotImplementedException();

    public void SetThinkingMode(AgentMode thinkingMode) => throw new NotImplementedException();

    public void SetRandomPickingMode(bool enabled) => throw new NotImplementedException();

    public ErrorVariant CompleteMove() => throw new NotImplementedException(gameController + "" + gameModel + clock);

    public virtual void Dispose() => GC.SuppressFinalize(this);
}
