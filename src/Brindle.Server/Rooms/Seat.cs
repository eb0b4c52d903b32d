using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A player's place in a room.</summary>
/// <param name="Guest">None while he is away.</param>
/// <param name="Visit">Which of his devices sits there.</param>
/// <param name="HasStandIn">Whether the room's master plays for him until he is back.</param>
/// <param name="PlaysAlone">Whether he left when nobody else was there, and so may end the game by himself, against a bot.</param>
internal sealed record Seat(BrindlePlayer Player, Guest? Guest, Guid Visit, bool HasStandIn, bool PlaysAlone = false)
{
    public string Id => Player.Id;

    public bool IsPresent => Guest is not null;

    public BrindlePlayer Shown => Player with { IsOnline = IsPresent || HasStandIn, IsBot = HasStandIn };
}
