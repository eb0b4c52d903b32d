namespace Kestrova.Core.Cloud.Forms;

/// <summary>The part of a profile that belongs to this game.</summary>
public sealed class GameClientParams
{
    public string? PushToken { get; init; }

    public string? ClientVersion { get; init; }

    public string? DisplayName { get; init; }

    public string? AvatarUrl { get; init; }
}
