/*
 * Tells a lobby from a matchmaking room; None goes with empty properties.
 */
namespace Kestrova.Common.Domain.Entities.Game;

public enum BrindleRoomType
{
    None = 0,
    Matchmaking = 1,
    Lobby = 2,
}
