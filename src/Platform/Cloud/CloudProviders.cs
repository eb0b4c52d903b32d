namespace Kestrova.Platform.Cloud;

/// <summary>The ids of the sign-in providers.</summary>
public static class CloudProviders
{
    public const string Cloud = "cloud";
    public const string Google = "google";
    public const string Facebook = "facebook";
    public const string Email = "email";
}
