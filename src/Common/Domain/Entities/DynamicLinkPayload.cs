namespace Kestrova.Common.Domain.Entities;

/// <summary>What a link into the game says.</summary>
public sealed record DynamicLinkPayload(DynamicLinkType LinkType, string LobbyRoomId)
{
    /// <summary>No link was opened.</summary>
    public static DynamicLinkPayload None => new(DynamicLinkType.None, string.Empty) { IsNone = true };

    public bool IsNone { get; private init; }
}
