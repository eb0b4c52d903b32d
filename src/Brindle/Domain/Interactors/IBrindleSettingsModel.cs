/*
 * Adds the tile game's own settings to those of ISettingsModel. Each on/off switch is a stream to
 * listen to, paired with a Toggle method that takes no value, while the online game mode is set by
 * value.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The tile game's switches.</summary>
public interface IBrindleSettingsModel : ISettingsModel
{
    IProperty<SettingsValue<OnlineGameMode>> OnlineGameMode();

    ISource<bool> IsShowMatchingTilesEnabled();

    ISource<bool> IsShowScoringHintsEnabled();

    ISource<bool> IsHighlightSpinnerEnabled();

    ISource<bool> IsShowActionHintsEnabled();

    ISource<bool> IsShowPinsEnabled();

    ISource<bool> IsShowBoneyardCountEnabled();

    ISource<bool> IsShowRoundNumberEnabled();

    ISource<bool> IsShowGameNameEnabled();

    ISource<bool> IsFastGameModeEnabled();

    ISource<bool> IsGameLoggingEnabled();

    /// <summary>
    /// The toggles take no target state, so a caller that wants a certain one has to know the
    /// present one from the matching stream.
    /// </summary>
    void ToggleShowMatchingTiles();

    void ToggleShowScoringHints();

    void ToggleHighlightSpinner();

    void ToggleShowActionHints();

    void ToggleShowPins();

    void ToggleShowBoneyardCount();

    void ToggleShowRoundNumber();

    void ToggleShowGameName();

    void ToggleFastGameMode();

    void ToggleGameLogging();

    void SetOnlineGameMode(OnlineGameMode mode);
}
