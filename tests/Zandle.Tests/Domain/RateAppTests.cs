/*
 * Counts games from 0 to 14 and notes when ZandleMainMenuModel wants to ask for a rating, while
 * ZandleRateAppModel writes each asking into the same Prefs that the menu reads.
 */
using Kestrova.Zandle.Domain.Interactors.Models;

namespace Kestrova.Zandle.Tests.Domain;

public class RateAppTests
{
    /// <summary>
    /// TestPlayer gives a period of five games: threshold 9 is asked at 5, at 9 itself, and at 14,
    /// five games later.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 1, 6, 11 })]
    [InlineData(3, new[] { 3, 8, 13 })]
    [InlineData(9, new[] { 5, 9, 14 })]
    public void The_player_is_asked_after_some_games_and_then_now_and_again(int threshold, int[] expected)
    {
        var player = new TestPlayer { AppReviewThreshold = threshold };
        var (menu, rating) = (new ZandleMainMenuModel(player.Prefs, player), new ZandleRateAppModel(player.Prefs));
        List<int> asked = [];
        for (player.Prefs.GamesPlayed = 0; player.Prefs.GamesPlayed < 15; player.Prefs.GamesPlayed++)
        {
            if (!menu.IsGoodTimeToRateApp())
                continue;
            asked.Add(player.Prefs.GamesPlayed);
            rating.UpdateReviewState();
            // The same count must not ask twice once UpdateReviewState has run.
            Assert.False(menu.IsGoodTimeToRateApp());
        }

        Assert.Equal(expected, asked);
        rating.IsUserRatedApp = true;
        player.Prefs.GamesPlayed = 100;
        Assert.False(menu.IsGoodTimeToRateApp());
    }
}
