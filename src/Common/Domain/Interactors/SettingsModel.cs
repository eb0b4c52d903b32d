/*
 * Turns the option properties of a settings repository into boolean sources and toggles. Every
 * public method picks one property and hands it to IsOn for reading or to Toggle for writing, so
 * the meaning of "on" is decided in those two helpers alone.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public class SettingsModel<T>(T settingsRepository) : ISettingsModel
    where T : ISettingsRepository
{
    /// <summary>
    /// Typed as T, so that a derived model can reach settings that only its own repository has and
    /// pass them to Toggle and IsOn.
    /// </summary>
    protected T SettingsRepository { get; } = settingsRepository;

    public ISource<bool> IsMusicEnabled() => IsOn(SettingsRepository.Music());

    public ISource<bool> IsSoundsEnabled() => IsOn(SettingsRepository.Sounds());

    public ISource<bool> IsVibrationEnabled() => IsOn(SettingsRepository.Vibration());

    public ISource<bool> IsEcoModeEnabled() => IsOn(SettingsRepository.EcoMode());

    public void ToggleMusic() => Toggle(SettingsRepository.Music());

    public void ToggleSounds() => Toggle(SettingsRepository.Sounds());

    public void ToggleVibration() => Toggle(SettingsRepository.Vibration());

    public void ToggleEcoMode() => Toggle(SettingsRepository.EcoMode());

    /// <summary>Stores the other state as the player's own choice.</summary>
    protected static void Toggle(ISettingsProperty<OptionState> option) => option.Set(new(
        option.Get().Value == OptionState.Enabled ? OptionState.Disabled : OptionState.Enabled, isDefaultValue: false));

    /// <summary>
    /// Anything but Disabled counts as on. The result is mapped from the property itself and is not
    /// a value read once.
    /// </summary>
    protected static ISource<bool> IsOn(ISettingsProperty<OptionState> option) =>
        option.Map(static value => value.Value != OptionState.Disabled);
}
