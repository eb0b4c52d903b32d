using Kestrova.Engine;

namespace Kestrova.Core.Device;

/// <summary>How the display's density compares with the one that sizes are given for.</summary>
public static class DeviceDisplay
{
    private const float BaseDotsPerInch = 160;

    public static float ScaleFactor => Screen.DotsPerInch / BaseDotsPerInch;
}
