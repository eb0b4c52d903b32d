namespace Kestrova.Common.Domain.Entities;

/// <summary>What a link into the game is for.</summary>
public enum DynamicLinkType
{
    None = 0,
    LobbyInvite = 1,
}
