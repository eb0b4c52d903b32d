namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>A table and who sits at it.</summary>
public sealed record BrindleRoom
{
    /// <summary>The player is in no room.</summary>
    public static BrindleRoom Unreachable => new() { MaxPlayers = int.MaxValue, CurrentPlayers = int.MinValue, IsUnreachable = true };

    public string Id { get; init; } = "";

    public int MaxPlayers { get; init; }

    public int CurrentPlayers { get; init; }

    /// <summary>Whether this client runs the game for the room.</summary>
    public bool IsMaster { get; init; }

    public bool IsUnreachable { get; init; }

    public bool IsOnline { get; init; }

    public bool IsFilled { get; init; }

    public bool IsPublic { get; init; }

    public bool IsOpen { get; init; }

    public IReadOnlyList<BrindlePlayer> Players { get; init; } = [];

    public BrindleRoomProperties Properties { get; init; } = BrindleRoomProperties.None;
}
