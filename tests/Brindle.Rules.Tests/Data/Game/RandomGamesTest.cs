/*
 * Runs many random games of each variant in parallel and leaves the comparing of scores to
 * RandomGames.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

public class RandomGamesTest
{
    private const int FewGames = 150;

    /// <summary>BRINDLE_RANDOM_GAMES=10000 plays that many of each variant.</summary>
    [Theory]
    [InlineData(GameId.AllFives, 250)]
    [InlineData(GameId.Draw, 200)]
    [InlineData(GameId.Block, 150)]
    public void Random_games_end_with_the_scores_of_a_plain_count(GameId variant, int winScore)
    {
        // A missing or unreadable number gives 150 games.
        var games = int.TryParse(Environment.GetEnvironmentVariable("BRINDLE_RANDOM_GAMES"), CultureInfo.InvariantCulture, out var many) ? many : FewGames;

        // The loop index is the seed, so a failed game can be played again alone.
        Parallel.For(0, games, seed => Assert.True(new RandomGames(variant, winScore, seed).Play() > 0));
    }
}
