namespace Kestrova.Common.Data.Config;

/// <summary>The latest published version for each kind of phone.</summary>
public sealed record AppVersionInfo(AppVersionDetails? AndroidVersion, AppVersionDetails? iOSVersion)
{
    public AppVersionDetails? CurrentPlatform => AndroidVersion;

    public bool IsValid => AndroidVersion is { IsValid: true } && iOSVersion is { IsValid: true };
}
