/*
 * Renders a room and a game as text for the log, one fact per line, read from the held records at
 * each call.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>Room and game as they stood when a line was logged.</summary>
public sealed record GameLogDetails(BrindleRoom Room, GameState State, bool IsRoomUnreachable, bool IsLobbyRoom)
{
    /// <summary>
    /// Anything but Active counts as a round that is over, so a round not yet begun also prints
    /// roundOver as True.
    /// </summary>
    public override string ToString() => string.Join(
        '\n',
        "Game log details:",
        $"gameState.IsEmpty: {State.IsEmpty}",
        $"gameState.gameRunning: {State.GameRunningState == TriggerState.Active}",
        $"gameState.roundOver: {State.RoundRunningState != TriggerState.Active}",
        $"room.IsMaster: {Room.IsMaster}",
        $"room.IsOnline: {Room.IsOnline}",
        $"room.IsPublic: {Room.IsPublic}",
        $"room.IsOpen: {Room.IsOpen}",
        $"remoteData.IsRoomUnreachable(): {IsRoomUnreachable}",
        $"remoteData.IsRoomLobby(): {IsLobbyRoom}");
}
