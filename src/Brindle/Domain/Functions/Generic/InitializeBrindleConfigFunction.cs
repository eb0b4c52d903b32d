/*
 * Copies the configured defaults for the tile game's styles and switches into the settings, as the
 * OnInitialize step of the base InitializeConfigFunction. A new switch needs a line here to get
 * its default from the config.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <summary>Also gives the tile game's styles and switches their defaults.</summary>
public sealed class InitializeBrindleConfigFunction(IBrindleConfigRepository config, IBrindleSettingsRepository settings)
    : InitializeConfigFunction(config, settings)
{
    public InitializeBrindleConfigFunction() : this(new BrindleConfigRepository(), new BrindleSettingsRepository())
    {
    }

    protected override OperationResult OnInitialize()
    {
        // The flag marks both styles as defaults rather than as ordinary values.
        settings.ActiveApplicationStyle().Set(new(config.GetDefaultApplicationStlye(), isDefaultValue: true));
        settings.ActiveBrindleStyle().Set(new(config.GetDefaultBrindleStyle(), isDefaultValue: true));
        SetDefault(settings.ShowActionHints(), config.GetDefaultShowActionHintsSetting());
        SetDefault(settings.ShowBoneyardCount(), config.GetDefaultShowBoneyardCountSetting());
        SetDefault(settings.ShowGameName(), config.GetDefaultShowGameNameSetting());
        SetDefault(settings.ShowMatchingTiles(), config.GetDefaultShowMatchingTilesSetting());
        SetDefault(settings.ShowPins(), config.GetDefaultShowPinsSetting());
        SetDefault(settings.ShowRoundNumber(), config.GetDefaultShowRoundNumberSetting());
        SetDefault(settings.ShowScoringHints(), config.GetDefaultShowScoringHintsSetting());
        // Reached only when no call above has thrown; nothing is caught here, so an exception
        // leaves the later settings without their defaults and goes to the caller.
        return OperationResult.Success;
    }
}
