namespace Kestrova.Core.Cloud.Data;

/// <summary>A game that goes on, at a table where the player still has his seat.</summary>
public sealed record RunningGameData
{
    public string? RoomId { get; init; }

    public string? GameType { get; init; }

    /// <summary>Whether it is played among friends, for nothing.</summary>
    public bool IsLobby { get; init; }

    public string? OpponentName { get; init; }
}
