/*
 * Hands out each setting as a property object instead of a bare value, so that a caller can also
 * tell through IsDefaultValue whether the player has chosen it himself.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The tile game's switches, beside those of every game.</summary>
public interface IBrindleSettingsRepository : ISettingsRepository
{
    ISettingsProperty<OptionState> ShowMatchingTiles();

    ISettingsProperty<OptionState> ShowScoringHints();

    ISettingsProperty<OptionState> HighlightSpinner();

    ISettingsProperty<OptionState> ShowActionHints();

    ISettingsProperty<OptionState> ShowPins();

    ISettingsProperty<OptionState> ShowBoneyardCount();

    ISettingsProperty<OptionState> ShowRoundNumber();

    ISettingsProperty<OptionState> ShowGameName();

    ISettingsProperty<OptionState> FastGameMode();

    ISettingsProperty<OptionState> GameLogging();

    /// <summary>
    /// Carries an OnlineGameMode, where the switches above carry an OptionState.
    /// </summary>
    ISettingsProperty<OnlineGameMode> OnlineGameMode();

    ISettingsProperty<string> ActiveApplicationStyle();

    ISettingsProperty<string> ActiveBrindleStyle();
}
