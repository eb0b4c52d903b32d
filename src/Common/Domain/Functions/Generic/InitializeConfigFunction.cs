using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Fetches the cloud's values, and gives the switches that the player has not touched their defaults from there.</summary>
public interface IInitializeConfigFunction
{
    /// <summary>Ends in an error when a switch cannot be stored; never fails.</summary>
    Task<OperationResult> Execute(TimeSpan cacheExpiration);
}

/// <inheritdoc />
public class InitializeConfigFunction(IConfigRepository configRepository, ISettingsRepository settingsRepository) : IInitializeConfigFunction
{
    public async Task<OperationResult> Execute(TimeSpan cacheExpiration)
    {
        try
        {
            await configRepository.Initialize(cacheExpiration);
            SetDefault(settingsRepository.Music(), configRepository.GetDefaultMusicSetting());
            SetDefault(settingsRepository.Sounds(), configRepository.GetDefaultSoundsSetting());
            SetDefault(settingsRepository.Vibration(), configRepository.GetDefaultVibrationSetting());
            SetDefault(settingsRepository.EcoMode(), configRepository.GetDefaultEcoModeSetting());
            return OnInitialize();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            return OperationResult.Error;
        }
    }

    /// <summary>A game's own part, once all is there.</summary>
    protected virtual OperationResult OnInitialize() => OperationResult.Success;

    protected static void SetDefault(ISettingsProperty<OptionState> setting, bool enabled) =>
        setting.Set(new(enabled ? OptionState.Enabled : OptionState.Disabled, isDefaultValue: true));
}
