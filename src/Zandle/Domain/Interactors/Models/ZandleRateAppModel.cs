/*
 * Keeps the rating state in the player preferences. UpdateReviewState stores the current game
 * count as the mark from which the main menu counts the next period.
 */
using Kestrova.Common.Domain.Interactors;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleRateAppModel(IZandlePlayerPrefsRepository playerPrefsRepository) : IRateAppModel
{
    public bool IsUserRatedApp
    {
        get => playerPrefsRepository.IsUserRatedApp;
        set => playerPrefsRepository.IsUserRatedApp = value;
    }

    public void UpdateReviewState() => playerPrefsRepository.GamesPlayedOnLastAppReview = playerPrefsRepository.GamesPlayed;
}
