using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>The ads of the device that the game runs on.</summary>
public static class AdPlatform
{
    private static readonly GameSlot<IAdDevice> s_device = new();

    public static IAdDevice Device
    {
        get => s_device.GetOrCreate(static () => new HouseAds());
        set => s_device.Value = value;
    }
}
