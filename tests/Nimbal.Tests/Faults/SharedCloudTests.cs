/*
 * Starts three player processes at once on one folder, waits for them all, then opens that folder
 * in this process and compares the scores in the cloud.
 */
namespace Kestrova.Nimbal.Tests.Faults;

public sealed class SharedCloudTests
{
    [Fact]
    public async Task Games_that_run_side_by_side_share_a_cloud_and_lose_nothing()
    {
        string[] players = ["ada", "bob", "cyd"];
        var folder = Directory.CreateTempSubdirectory("rivals-").FullName;
        try
        {
            // Games of 10, 20 and 30 rounds at 10 points each give 100, 200 and 300, which the
            // leaderboard lists from the highest down.
            var games = players.Select((player, index) => Rival.Start(folder, player, games: 10 * (index + 1))).ToList();
            var errors = await Task.WhenAll(games.Select(Finish));
            Assert.All(errors, Assert.Empty);

            // What found the line busy is sent at the next start.
            using var home = new Household(folder);
            foreach (var player in players)
                home.Play(player);
            Assert.Equal([300, 200, 100], Rival.ReadScores(home));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static async Task<string> Finish(System.Diagnostics.Process game)
    {
        using (game)
        {
            // Both streams are read at the same time, since a process blocks once a pipe that
            // nobody reads is full.
            var output = game.StandardOutput.ReadToEndAsync();
            var error = await game.StandardError.ReadToEndAsync();
            await output;
            await game.WaitForExitAsync();
            return game.ExitCode == 0 ? "" : error;
        }
    }
}
