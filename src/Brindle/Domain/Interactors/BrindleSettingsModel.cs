/*
 * Offers the table's settings to the screens as sources to watch and as methods that change them.
 * Each switch has a pair over the same repository property: one maps its state to a bool, the
 * other toggles it, so a toggle reaches whoever watches that property. The display switches are
 * read through the inherited IsOn, fast mode and logging through IsTurnedOn. A new switch has to
 * use the reading that fits its default.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IBrindleSettingsModel"/>
public sealed class BrindleSettingsModel() : SettingsModel<IBrindleSettingsRepository>(new BrindleSettingsRepository()), IBrindleSettingsModel
{
    /// <summary>
    /// Hands out the whole settings value, not just the mode, so a caller can also see whether it
    /// is only the default.
    /// </summary>
    public IProperty<SettingsValue<OnlineGameMode>> OnlineGameMode() => SettingsRepository.OnlineGameMode();

    public ISource<bool> IsShowMatchingTilesEnabled() => IsOn(SettingsRepository.ShowMatchingTiles());

    public ISource<bool> IsShowScoringHintsEnabled() => IsOn(SettingsRepository.ShowScoringHints());

    public ISource<bool> IsHighlightSpinnerEnabled() => IsOn(SettingsRepository.HighlightSpinner());

    public ISource<bool> IsShowActionHintsEnabled() => IsOn(SettingsRepository.ShowActionHints());

    public ISource<bool> IsShowPinsEnabled() => IsOn(SettingsRepository.ShowPins());

    public ISource<bool> IsShowBoneyardCountEnabled() => IsOn(SettingsRepository.ShowBoneyardCount());

    public ISource<bool> IsShowRoundNumberEnabled() => IsOn(SettingsRepository.ShowRoundNumber());

    public ISource<bool> IsShowGameNameEnabled() => IsOn(SettingsRepository.ShowGameName());

    /// <summary>
    /// BotMatch and the matchmaking model test for Enabled too, and then divide the winning score
    /// by 10.
    /// </summary>
    public ISource<bool> IsFastGameModeEnabled() => IsTurnedOn(SettingsRepository.FastGameMode());

    /// <summary>
    /// The matchmaking model reads this option when it connects, so a later toggle counts from its
    /// next Connect.
    /// </summary>
    public ISource<bool> IsGameLoggingEnabled() => IsTurnedOn(SettingsRepository.GameLogging());

    public void ToggleShowMatchingTiles() => Toggle(SettingsRepository.ShowMatchingTiles());

    public void ToggleShowScoringHints() => Toggle(SettingsRepository.ShowScoringHints());

    public void ToggleHighlightSpinner() => Toggle(SettingsRepository.HighlightSpinner());

    public void ToggleShowActionHints() => Toggle(SettingsRepository.ShowActionHints());

    public void ToggleShowPins() => Toggle(SettingsRepository.ShowPins());

    public void ToggleShowBoneyardCount() => Toggle(SettingsRepository.ShowBoneyardCount());

    public void ToggleShowRoundNumber() => Toggle(SettingsRepository.ShowRoundNumber());

    public void ToggleShowGameName() => Toggle(SettingsRepository.ShowGameName());

    public void ToggleFastGameMode() => Toggle(SettingsRepository.FastGameMode());

    public void ToggleGameLogging() => Toggle(SettingsRepository.GameLogging());

    /// <summary>
    /// Marks the mode as chosen, even when it equals the default.
    /// </summary>
    public void SetOnlineGameMode(OnlineGameMode mode) => SettingsRepository.OnlineGameMode().Set(new(mode, isDefaultValue: false));

    /// <summary>For a switch that is off until somebody turns it on.</summary>
    private static ISource<bool> IsTurnedOn(ISettingsProperty<OptionState> option) => option.Map(static value => value.Value == OptionState.Enabled);
}
