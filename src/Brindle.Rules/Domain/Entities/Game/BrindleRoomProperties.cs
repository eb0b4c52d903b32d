/*
 * Holds what a room is set up to play; a lobby starts without a game or winning score, a
 * matchmaking room without an invite link.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>What is played in a room, and for how many points.</summary>
public sealed record BrindleRoomProperties(int MaxGameScore, GameId ActiveGameId, string RoomVersion, BrindleRoomType RoomType, string InviteLink)
{
    public static BrindleRoomProperties None => new(0, GameId.None, "", BrindleRoomType.None, "") { IsNone = true };

    /// <summary>
    /// A with expression copies this flag and outside code can't reset it, so don't derive real
    /// properties from None.
    /// </summary>
    public bool IsNone { get; private init; }

    public static BrindleRoomProperties Lobby(string version, string inviteLink) => new(0, GameId.None, version, BrindleRoomType.Lobby, inviteLink);

    public static BrindleRoomProperties Matchmaking(GameId game, string version, int maxScore) =>
        new(maxScore, game, version, BrindleRoomType.Matchmaking, "");
}
