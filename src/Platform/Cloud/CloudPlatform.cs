using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Cloud;

/// <summary>The back end and the sign-in providers that this run talks to.</summary>
public static class CloudPlatform
{
    private static readonly Lock s_lock = new();
    private static LocalCloud? s_device;

    /// <summary>This device's cloud. A test puts another device in its place.</summary>
    public static LocalCloud Device
    {
        get
        {
            lock (s_lock)
                return s_device ??= LocalCloud.OfThisPlayer();
        }
        set
        {
            lock (s_lock)
                s_device = value;
        }
    }

    public static ICloudService Service => Device;

    public static IGoogleSignIn GoogleSignIn => Device.GoogleSignIn;

    public static ISocialNetwork SocialNetwork => Device.SocialNetwork;
}
