/*
 * Holds the game's settings as one instance for the whole process, adding the sandbox switch to
 * the shared options. Create must run before Instance is used; Destroy disposes the instance and
 * clears it, after which Create may run again.
 */
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Zandle.Data.Settings;

/// <summary>The game's switches: the shared ones and that for internal testing.</summary>
public sealed class ZandleSettingsOptions : SettingsOptions
{
    private static readonly Lock s_syncRoot = new();
    private static ZandleSettingsOptions? s_instance;

    private ZandleSettingsOptions() => SandboxModeOption = Option(
        ZandleSettingsPrefsKey.SandboxModeCustomValue, ZandleSettingsPrefsKey.SandboxModeDefaultValue, OptionState.None);

    /// <summary>None before <see cref="Create"/> and after <see cref="Destroy"/>.</summary>
    public static ZandleSettingsOptions? Instance => s_instance;

    public ISettingsProperty<OptionState> SandboxModeOption { get; }

    public static void Create()
    {
        // The check and the assignment share the lock, so two simultaneous calls cannot both
        // create. The second one throws, and the existing instance stays in place.
        lock (s_syncRoot)
            s_instance = s_instance is null ? new() : throw new InvalidOperationException("already created");
    }

    public static void Destroy()
    {
        s_instance?.Dispose();
        s_instance = null;
    }
}
