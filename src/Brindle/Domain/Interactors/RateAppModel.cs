/*
 * Keeps the rating flag and the review mark in the player preferences, with no copy here.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class RateAppModel : IRateAppModel
{
    private readonly IBrindlePlayerPrefsRepository _playerPrefs = new BrindlePlayerPrefsRepository();

    public bool IsUserRatedApp
    {
        get => _playerPrefs.IsUserRatedApp;
        set => _playerPrefs.IsUserRatedApp = value;
    }

    /// <summary>
    /// Copies the current count: after 12 wins the mark is 12.
    /// </summary>
    public void UpdateReviewState() => _playerPrefs.GamesWonOnLastAppReview = _playerPrefs.GamesWon;
}
