using Kestrova.Engine;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Platform.Cloud;

/// <summary>The back end and the sign-in providers that this run talks to.</summary>
public static class CloudPlatform
{
    private static readonly Lock s_lock = new();
    private static GameHost? s_host;
    private static LocalCloud? s_device;

    /// <summary>This device's cloud, which ends with the game that uses it. A test puts another device in its place.</summary>
    public static LocalCloud Device
    {
        get
        {
            lock (s_lock)
                return s_device is not null && s_host == GameHost.Current ? s_device : Device = LocalCloud.OfThisPlayer();
        }
        set
        {
            lock (s_lock)
                (s_device, s_host) = (value, GameHost.Current);
        }
    }

    public static ICloudService Service => Device;

    public static IGoogleSignIn GoogleSignIn => Device.GoogleSignIn;

    public static ISocialNetwork SocialNetwork => Device.SocialNetwork;
}
