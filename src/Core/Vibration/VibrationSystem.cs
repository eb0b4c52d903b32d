/*
 * Turns four kinds of feedback into the platform's haptic ones and keeps the player's choice in
 * the preferences. PerGame makes the single instance on first use, and its constructor copies the
 * stored choice to the device, which itself holds the switch.
 */
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;
using Kestrova.Platform.Haptics;

namespace Kestrova.Core.Vibration;

public enum VibrationId
{
    Light = 0,
    Normal = 1,
    Hard = 2,
    Selection = 3,
}

/// <summary>Plays short feedbacks that the player feels in the hand.</summary>
public sealed class VibrationSystem
{
    private const string PrefsKey = "ks-c-e-es-vibro-mode-enabled";

    private static readonly PerGame<VibrationSystem> s_instance = new(static () => new());

    private VibrationSystem() => Initialize();

    public static VibrationSystem Instance => s_instance.Value;

    public bool IsVibroModeEnabled
    {
        get => Preferences.GetBool(PrefsKey);
        // Only stores the choice; the device takes it over when Initialize or SetVibroEnabled
        // runs.
        set => Preferences.SetBool(PrefsKey, value);
    }

    /// <summary>Whether the device has a vibrator at all.</summary>
    public static bool IsAvailable => HapticFeedback.Device.IsPresent;

    public void Initialize() => SetVibroEnabled(IsVibroModeEnabled);

    /// <summary>Switches the feedbacks on or off for this run.</summary>
    public void SetVibroEnabled(bool enabled) => HapticFeedback.Device.IsEnabled = enabled;

    public void Play(VibrationId id)
    {
        // Selection shares the last arm with undefined values, so the switch cannot throw on a
        // number cast to the enum.
        HapticFeedback.Device.Play(id switch
        {
            VibrationId.Light => HapticKind.LightImpact,
            VibrationId.Normal => HapticKind.MediumImpact,
            VibrationId.Hard => HapticKind.HeavyImpact,
            _ => HapticKind.Selection,
        });
        Log.Info($"vbirate: {id}");
    }
}
