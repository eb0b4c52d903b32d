namespace Kestrova.Common.Data.Firebase;

/// <summary>The query arguments of a link into the game.</summary>
public static class DynamicLinkArgs
{
    public const string LinkType = "link_type";
    public const string LobbyRoomId = "lobby_room_id";
}
