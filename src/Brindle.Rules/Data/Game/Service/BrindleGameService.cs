using Kestrova.Common.Data.Game.AI;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>
/// One copy of a table's game. Whatever is to happen is checked, posted as a command, and happens when the command comes back,
/// so that all copies stay in step.
/// </summary>
public sealed class BrindleGameService(ITableChannel channel, IGameClock clock) : IBrindleGameController, IDisposable
{
    public ISource<GameState> GetGameStateObservalbe() => throw new NotImplementedException(channel + "" + clock);

    public ISource<GameEvent> GetGameEventsObservable() => throw new NotImplementedException();

    public void SetLoggingEnabled(bool enabled) => throw new NotImplementedException();

    public List<LogMessage> GetLog() => throw new NotImplementedException();

    /// <summary>Whether this copy creates and starts the games. It does unless told otherwise.</summary>
    public void SetMaster(bool master) => throw new NotImplementedException();

    /// <summary>Who plays the next game, in turn order. Each gets an agent that can finish a turn for him.</summary>
    public void SetPlayers(IReadOnlyList<string> playersIds) => throw new NotImplementedException();

    /// <summary>Lets the seat's agent play every turn, for a bot or for a player who has left. One copy of the table does so for all.</summary>
    public void SetAutopilot(string playerId, bool autopilot) => throw new NotImplementedException();

    /// <summary>The agent of a seat, to be set up otherwise.</summary>
    public Agent? FindAgent(string playerId) => throw new NotImplementedException();

    public ErrorVariant CreateGame(GameId variant, int maxRounds, int maxScore) => throw new NotImplementedException();

    /// <summary>The same game once more.</summary>
    public ErrorVariant ReCreateGame() => throw new NotImplementedException();

    public ErrorVariant StartGame() => throw new NotImplementedException();

    public ErrorVariant StartRound() => throw new NotImplementedException();

    public ErrorVariant CompleteMove(string playerId) => throw new NotImplementedException();

    public ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo) => throw new NotImplementedException();

    public ErrorVariant PickBoneyardDice(string playerId, Dice dice) => throw new NotImplementedException();

    public ErrorVariant PickRandomBoneyardDice(string playerId) => throw new NotImplementedException();

    public ErrorVariant PickSequentialBoneyardDice(string playerId) => throw new NotImplementedException();

    /// <summary>The table is left for good: nothing is received and no agent plays any more.</summary>
    public void Dispose() => throw new NotImplementedException();
}
