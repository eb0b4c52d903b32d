namespace Kestrova.Common.Data.Config;

/// <summary>A published version of the game, and whether players must have it.</summary>
public sealed record AppVersionDetails(int VersionCode, string VersionName, string Required)
{
    public bool IsValid => !string.IsNullOrEmpty(VersionName) && !string.IsNullOrEmpty(Required);

    public bool IsRequired => Required == "1";
}
