/*
 * Turns the steps of a remote game into log entries. Each public Log method names its step and
 * passes it to the private Write, which puts a header from BuildLogHeader before the details and
 * hands both to the Write inherited from GameLog. Nothing is written while Enabled is false.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The steps of a game as this device saw them, for whoever looks into a fault.</summary>
public sealed class RemoteGameModelLogger : GameLog
{
    public void LogPlayersConnectionChanged(GameLogDetails details) => Write("PlayersConnectionChanged", details);

    public void LogGameEvent(GameEventId gameEvent, GameLogDetails details) => Write("HandleGameEvent", details, gameEvent.ToString());

    public void LogPlayerGoOffline(GameLogDetails details) => Write("PlayerGoOffline", details);

    public void LogPlayerReplacePlayersWithBots(GameLogDetails details) => Write("ReplacePlayersWithBots", details);

    public void LogAutoCompleteMove(GameLogDetails details) => Write("AutoCompleteMove", details);

    public void LogStartRound(GameLogDetails details) => Write("StartRound", details);

    /// <summary>
    /// The two dice get a line of their own ahead of the details; a missing one reads "none", as in
    /// "none-none".
    /// </summary>
    public void LogPlayerAction(PlayerActionId action, Dice? dice, Dice? connectTo, GameLogDetails details) =>
        Write("PlayerAction", details, action.ToString(), $"action data: {Text(dice)}-{Text(connectTo)}\n");

    /// <summary>
    /// Null or empty details leave out the dash, so the header then ends with the call.
    /// </summary>
    public static string BuildLogHeader(BrindleRoom room, string call, string? details) =>
        $"RemoteGameModel [master {room.IsMaster}]: {call}{(string.IsNullOrEmpty(details) ? "" : $" - {details}")}";

    private static string Text(Dice? dice) => dice?.ToString() ?? "none";

    private void Write(string call, GameLogDetails details, string? headerDetails = null, string data = "")
    {
        // Checked first, so that no header is built while logging is off.
        if (Enabled)
            Write(BuildLogHeader(details.Room, call, headerDetails), data + details);
    }
}
