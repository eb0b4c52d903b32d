using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Server.Rooms;

/// <summary>A player's place in a room.</summary>
/// <param name="Guest">None while he is away.</param>
/// <param name="Visit">Which of his devices sits there.</param>
/// <param name="HasStandIn">Whether the room's master plays for him until he is back.</param>
/// <param name="HasLeft">Whether he went of his own accord while somebody else was there, or has ended the game by himself.</param>
internal sealed record Seat(BrindlePlayer Player, Guest? Guest, Guid Visit, bool HasStandIn, bool HasLeft = false)
{
    public string Id => Player.Id;

    public bool IsPresent => Guest is not null;

    /// <summary>Whoever was cut off, or left by everybody, ends the game by himself, against a bot. What he sees there counts for him.</summary>
    public bool PlaysAlone => !IsPresent && !HasLeft;

    public BrindlePlayer Shown => Player with { IsOnline = IsPresent || HasStandIn, IsBot = HasStandIn };
}
