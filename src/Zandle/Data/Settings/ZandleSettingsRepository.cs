/*
 * Gives access to the settings held by ZandleSettingsOptions, whose Create must have run before
 * this repository is constructed and before SandboxMode is called.
 */
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Data.Settings;

/// <inheritdoc cref="IZandleSettingsRepository"/>
public sealed class ZandleSettingsRepository() : SettingsRepository(ZandleSettingsOptions.Instance!), IZandleSettingsRepository
{
    public ISettingsProperty<OptionState> SandboxMode() => ZandleSettingsOptions.Instance!.SandboxModeOption;
}
