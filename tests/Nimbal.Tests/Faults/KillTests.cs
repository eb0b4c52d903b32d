/*
 * Kills a playing game at random moments and checks that its database still tells one consistent
 * story. Victim plays in the folder and reports how many games it finished; CheckRecords then
 * opens the same folder offline and compares save, statistics and lightbulbs. The folder is kept
 * between rounds, so each kill hits a database that has survived the earlier ones.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Faults;

public sealed class KillTests
{
    /// <summary>NIMBAL_KILLS asks for more than the few that every run of the tests affords.</summary>
    private static int Kills => int.TryParse(Environment.GetEnvironmentVariable("NIMBAL_KILLS"), out var kills) ? kills : 3;

    [Fact]
    public void A_game_killed_at_any_moment_loses_at_most_its_last_write_and_all_of_that()
    {
        var folder = Directory.CreateTempSubdirectory("killed-").FullName;
        try
        {
            for (var i = 0; i < Kills; i++)
            {
                var finished = Victim.PlayAndKill(folder, TimeSpan.FromMilliseconds(Random.Shared.Next(5, 150)));
                CheckRecords(folder, finished);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static void CheckRecords(string folder, int finished)
    {
        using var home = Household.Playing(folder, isOffline: true);
        Assert.DoesNotContain(home.Log, line => line.Contains("damaged", StringComparison.Ordinal));

        var saved = int.Parse(home.Game.GetGamesService().GetGameSave("classic")!.Value.Data);
        // The kill can fall between the write of a game and its report, so one game more than
        // reported is allowed.
        Assert.InRange(saved, finished, finished + 1);

        var (classic, summary) = (Totals(home, "classic"), Totals(home, GameId.Summary));
        Assert.Equal(classic, summary);
        // Each game adds 10 points and one lightbulb to the 5 at the start: after 12 games there
        // must be 120 points and 17 lightbulbs.
        Assert.Equal((saved, saved * 10), classic);
        Assert.Equal(saved, home.Lightbulbs() - 5);
    }

    /// <summary>
    /// Single throws if a statistic is missing or stored twice, so that fails the test as well.
    /// </summary>
    private static (int Games, int Score) Totals(Household home, string gameId)
    {
        var profile = home.Wait(home.Game.GetUsersService().GetMyUserProfile(DataSource.Local))!.Value;
        return (Value("total_games"), Value("total_score"));

        int Value(string property) => (int)profile.UserGameStatistics
            .Single(item => item.GameId == gameId && item.GamePropertyValue.GamePropertyId == property)
            .GamePropertyValue.PropertyValue.Value;
    }
}
