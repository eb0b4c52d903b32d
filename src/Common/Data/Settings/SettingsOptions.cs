/*
 * Holds the music, sounds, eco mode and vibration settings and ties each to the system that it
 * switches. The constructor only creates the properties; Initialize subscribes an effect to each,
 * after OnInitialize has let a subclass do its part. The subscriptions gather in one container,
 * which Dispose releases.
 */
using Kestrova.Common.Data.Properties;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Audio;
using Kestrova.Core.Eco;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;
using Kestrova.Core.Vibration;

namespace Kestrova.Common.Data.Settings;

/// <summary>Owns the four switches and lets each take effect as soon as it is known or changes.</summary>
public class SettingsOptions : IDisposable
{
    private readonly EnumSerializer<OptionState> _propertyStateSerializer = new();
    private readonly CompositeDisposable _disposables = new();

    public SettingsOptions()
    {
        MusicOption = Option(SettingsPrefsKey.MusicCustomValue, SettingsPrefsKey.MusicDefaultValue, OptionState.Enabled);
        SoundsOption = Option(SettingsPrefsKey.SoundsCustomValue, SettingsPrefsKey.SoundsDefaultValue, OptionState.Enabled);
        EcoModeOption = Option(SettingsPrefsKey.EcoModeCustomValue, SettingsPrefsKey.EcoModeDefaultValue, OptionState.Disabled);
        VibrationOption = Option(SettingsPrefsKey.VibrationCustomValue, SettingsPrefsKey.VibrationDefaultValue, OptionState.Enabled);
    }

    public bool Initialized { get; private set; }

    public ISettingsProperty<OptionState> MusicOption { get; }

    public ISettingsProperty<OptionState> SoundsOption { get; }

    public ISettingsProperty<OptionState> EcoModeOption { get; }

    public ISettingsProperty<OptionState> VibrationOption { get; }

    public void Initialize()
    {
        // Subscribing again would run each effect twice per change, so a repeated call only logs a
        // warning.
        if (Initialized)
        {
            Log.Warning("SettingsOptions is already initialied");
            return;
        }

        OnInitialize();
        Apply(SoundsOption, static on =>
        {
            // The streams are looked up whenever the setting is reported, so those present at that
            // moment are switched.
            foreach (var stream in AudioSystem.Instance.GetAudioStreams())
                stream.SetEnabled(on);
        });
        // Where there is no audio player, the change is passed over without an error.
        Apply(MusicOption, static on => AudioSystem.Instance.GetAudioPlayer()?.SetEnabled(on));
        Apply(EcoModeOption, static on => EcoSystem.Instance.SetEcoEnabled(on));
        Apply(VibrationOption, static on => VibrationSystem.Instance.SetVibroEnabled(on));
        // Set after the last subscription, so code in OnInitialize still reads false.
        Initialized = true;
    }

    public void Dispose()
    {
        _disposables.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets a game's own settings take effect, before the shared ones.</summary>
    protected virtual void OnInitialize()
    {
    }

    /// <summary>
    /// Stores the subscription for Dispose. An effect that a subclass subscribes by other means
    /// would not be released with the rest.
    /// </summary>
    protected void Apply<T>(ISettingsProperty<T> setting, Action<SettingsValue<T>> effect) => _disposables.Add(setting.Subscribe(effect));

    protected SerializableSettingsProperty<OptionState> Option(string customKey, string defaultKey, OptionState initial) =>
        new(customKey, defaultKey, initial, _propertyStateSerializer);

    /// <summary>
    /// Enabled gives true and Disabled false; a value other than these two would count as on. The
    /// explicit type argument picks the generic overload instead of this one.
    /// </summary>
    private void Apply(ISettingsProperty<OptionState> option, Action<bool> effect) =>
        Apply<OptionState>(option, value => effect(value.Value != OptionState.Disabled));
}
