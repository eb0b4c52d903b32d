namespace Kestrova.Platform.Haptics;

public enum HapticKind
{
    LightImpact,
    MediumImpact,
    HeavyImpact,
    Selection,
}

/// <summary>A device's vibrator, with one switch for all feedbacks.</summary>
public interface IHapticDevice
{
    /// <summary>Whether there is anything that can vibrate.</summary>
    bool IsPresent { get; }

    bool IsEnabled { get; set; }

    void Play(HapticKind kind);
}

/// <summary>The vibrator of the device that the game runs on.</summary>
public static class HapticFeedback
{
    public static IHapticDevice Device { get; set; } = new StillDevice();

    /// <summary>A desktop computer has nothing to vibrate; it keeps the switch all the same.</summary>
    private sealed class StillDevice : IHapticDevice
    {
        public bool IsPresent => false;

        public bool IsEnabled { get; set; } = true;

        public void Play(HapticKind kind)
        {
        }
    }
}
