using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>The ads of the device that the game runs on.</summary>
public static class AdPlatform
{
    private static GameHost? s_host;
    private static IAdDevice? s_device;

    public static IAdDevice Device
    {
        get => s_device is not null && s_host == GameHost.Current ? s_device : Device = new HouseAds();
        set => (s_device, s_host) = (value, GameHost.Current);
    }
}
