/*
 * Reads and flips the easy mode flag directly in the player preferences, keeping no copy that
 * could differ from them.
 */
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleInternalTestingModel(IZandlePlayerPrefsRepository playerPrefsRepository) : IZandleInternalTestingModel
{
    public bool IsEasyModeEnabled() => playerPrefsRepository.GameEasyMode;

    public void ToggleEasyMode() => playerPrefsRepository.GameEasyMode = !playerPrefsRepository.GameEasyMode;
}
