/*
 * Hands out the very property objects that SettingsOptions holds, so a change made through them
 * reaches the effects subscribed there, which are attached only by Initialize.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Settings;

/// <inheritdoc />
public class SettingsRepository(SettingsOptions settingsOptions) : ISettingsRepository
{
    public void Initialize() => settingsOptions.Initialize();

    public ISettingsProperty<OptionState> Sounds() => settingsOptions.SoundsOption;

    public ISettingsProperty<OptionState> Music() => settingsOptions.MusicOption;

    public ISettingsProperty<OptionState> EcoMode() => settingsOptions.EcoModeOption;

    public ISettingsProperty<OptionState> Vibration() => settingsOptions.VibrationOption;
}
