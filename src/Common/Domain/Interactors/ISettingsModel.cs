/*
 * Exposes four on/off settings as pairs: a boolean source that a screen can follow and a toggle
 * that flips the same setting. The toggles return nothing, so a caller learns the new state
 * through the matching source.
 */
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The four switches that every game has.</summary>
public interface ISettingsModel
{
    ISource<bool> IsMusicEnabled();

    ISource<bool> IsSoundsEnabled();

    ISource<bool> IsVibrationEnabled();

    ISource<bool> IsEcoModeEnabled();

    void ToggleMusic();

    void ToggleSounds();

    void ToggleVibration();

    void ToggleEcoMode();
}
