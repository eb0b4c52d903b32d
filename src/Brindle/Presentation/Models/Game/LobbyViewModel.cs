namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>A private room in short.</summary>
public sealed record LobbyViewModel
{
    public static LobbyViewModel Empty => new();

    /// <summary>Whether this player made the room and leads its games.</summary>
    public bool IsMaster { get; init; }

    public bool HasOpponentPlayer { get; init; }

    public bool IsGameCreated { get; init; }

    public bool IsGameStarted { get; init; }

    public BrindleGameViewModel ActiveGame { get; init; } = BrindleGameViewModel.None;

    public int WinGameScore { get; init; }

    public LobbyState State { get; init; }

    /// <summary>What a friend types to come in.</summary>
    public string RoomCode { get; init; } = "";

    /// <summary>The last room that was online or asked for; it outlives the room, as the way back.</summary>
    public string ReconnectRoomId { get; init; } = "";

    public bool HasReconnectRoomId => !string.IsNullOrEmpty(ReconnectRoomId);
}
