namespace Kestrova.Common.Domain.Entities;

/// <summary>A game that goes on without the player, who still has his seat there.</summary>
/// <param name="IsLobby">Whether he plays it with a friend, for nothing.</param>
/// <param name="OpponentName">Empty when nobody else sits there.</param>
public sealed record RunningGame(string RoomId, BrindleGameId Game, bool IsLobby, string OpponentName);
