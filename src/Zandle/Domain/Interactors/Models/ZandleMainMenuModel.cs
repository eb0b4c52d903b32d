/*
 * Decides from counters in the player preferences and limits in the configuration whether to ask
 * for a rating.
 */
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class ZandleMainMenuModel(
    IZandlePlayerPrefsRepository playerPrefsRepository, IZandleConfigRepository configRepository) : IZandleMainMenuModel
{
    public bool IsGoodTimeToRateApp()
    {
        var (played, playedBefore) = (playerPrefsRepository.GamesPlayed, playerPrefsRepository.GamesPlayedOnLastAppReview);
        if (played == playedBefore || playerPrefsRepository.IsUserRatedApp)
        {
            Log.Info("rate app is not available right now");
            return false;
        }

        // With a period of 20, a threshold of 5 and no review yet, games 5 and 20 qualify but 6 to
        // 19 do not.
        return played >= playedBefore + configRepository.GetGamesPlayedPeriodToAppReview()
            || played == configRepository.GetGamesPlayedThresholdToAppReview();
    }
}
