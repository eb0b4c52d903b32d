namespace Kestrova.Core.Cloud.Forms;

/// <summary>The part of a profile that all games share.</summary>
public sealed class GlobalUserParams
{
    public string? UserId { get; init; }

    public string? PlayFabId { get; init; }

    public string? Locations { get; init; }
}
