using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The switches that every game has.</summary>
public interface ISettingsRepository
{
    /// <summary>Lets the settings take effect, from now on.</summary>
    void Initialize();

    ISettingsProperty<OptionState> Sounds();

    ISettingsProperty<OptionState> Music();

    ISettingsProperty<OptionState> EcoMode();

    ISettingsProperty<OptionState> Vibration();
}
