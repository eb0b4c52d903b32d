/*
 * Hands out the player's settings as property objects, through which callers work with them. All
 * come from BrindleSettingsOptions.Instance: most are option states, the online mode has its own
 * type, and the styles are strings. Nothing is copied here.
 */
using Kestrova.Common.Data.Settings;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc cref="IBrindleSettingsRepository"/>
public sealed class BrindleSettingsRepository() : SettingsRepository(Options), IBrindleSettingsRepository
{
    /// <summary>
    /// Instance must be set before a repository is constructed, because the base constructor
    /// receives it. The methods here ask for it again at each call and do not keep the one from
    /// construction.
    /// </summary>
    private static BrindleSettingsOptions Options => BrindleSettingsOptions.Instance!;

    public ISettingsProperty<OptionState> ShowMatchingTiles() => Options.ShowingMatchingTilesOption;

    public ISettingsProperty<OptionState> ShowScoringHints() => Options.ShowingScoringHintsOption;

    public ISettingsProperty<OptionState> HighlightSpinner() => Options.HighlightSpinnerOption;

    public ISettingsProperty<OptionState> ShowActionHints() => Options.ShowingActionHintsOption;

    public ISettingsProperty<OptionState> ShowPins() => Options.ShowingPinsOption;

    public ISettingsProperty<OptionState> ShowBoneyardCount() => Options.ShowBoneyardCountOption;

    public ISettingsProperty<OptionState> ShowRoundNumber() => Options.ShowRoundNumberOption;

    public ISettingsProperty<OptionState> ShowGameName() => Options.ShowGameNameOption;

    public ISettingsProperty<OptionState> FastGameMode() => Options.FastGameMode;

    public ISettingsProperty<OptionState> GameLogging() => Options.GameLogging;

    /// <summary>
    /// The method bears the same name as its type argument; in the signature the name means the
    /// type.
    /// </summary>
    public ISettingsProperty<OnlineGameMode> OnlineGameMode() => Options.GameModeOption;

    public ISettingsProperty<string> ActiveApplicationStyle() => Options.ApplicationStyle;

    public ISettingsProperty<string> ActiveBrindleStyle() => Options.BrindleStyle;
}
