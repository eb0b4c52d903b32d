/*
 * Times opening the tournament's table from home and scrolling it, for 100 and for 10,000 rivals.
 * A first game joins the tournament and is closed, its single record in the cloud's file is copied
 * for each rival, and a second game on the same folder is measured. Every visit yields one opening
 * and one scroll, and Report prints a summary of each list.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrova.Core.Scenes;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;

namespace Kestrova.Bench;

/// <summary>How long the tournament's table takes to show what the device knows, and how it scrolls, however many players the cloud has.</summary>
internal static class TournamentBench
{
    /// <summary>
    /// Visits that count; the loop makes one more, which Report sets apart as the first time.
    /// </summary>
    private const int Visits = 15;
    private const int FramesToScroll = 240;
    private const int RowsInSight = 8;

    public static int Measure()
    {
        foreach (var players in new[] { 100, 10_000 })
            Measure(players);
        return 0;
    }

    private static void Measure(int players)
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        using (var game = new RunningGame(folder: folder))
            Join(game);
        // The file is edited while no game is running on the folder, between the disposal of one
        // and the start of the other.
        AddRivals(Path.Combine(folder, "cloud", "cloud.json"), players);

        using (var game = new RunningGame(folder: folder, prepare: static game => game.Prefs.TournamentTutorialCompleted = true))
        {
            game.UntilHome().UntilSignedIn().Host.Run(1).Until(static () => !CloudCalls.AreRunning);
            List<HomeBench.Way> openings = [], scrolls = [];
            for (var visit = 0; visit <= Visits; visit++)
            {
                openings.Add(HomeBench.Travel(game, static navigator => navigator.OpenTournament(), ShowsPlayers));
                // Lets the screen settle and its cloud calls finish, so that they do not disturb
                // the scrolling timed next.
                game.Host.Run(3).Until(static () => !CloudCalls.AreRunning).Run(3);
                var list = game.Scene<TournamentScene>().Object.GetInChildren<TournamentLeaderboardListView>().First();
                var frames = HomeBench.After(FramesToScroll);
                // Begins at zero in each visit and is captured by the condition below, which moves
                // the list a little further at every call. The step of 0.37 rows makes rows cross
                // the edge at changing positions.
                var offset = 0f;
                scrolls.Add(HomeBench.Travel(game, static _ => { }, () =>
                {
                    list.Content.AnchoredPosition = new(0, offset += UserRow.Height * 0.37f);
                    return frames();
                }));
                // Each opening has to start from home, so the game returns there; the time of this
                // way is not kept.
                HomeBench.Travel(game, HomeBench.GoHome, HomeBench.IsHome);
                game.Host.Run(1);
            }

            Report($"{players} players, home to the table", openings);
            Report($"{players} players, {FramesToScroll} frames of scrolling", scrolls);
        }

        Directory.Delete(folder, recursive: true);
    }

    private static void Report(string name, List<HomeBench.Way> ways)
    {
        // Kept aside because a first opening also pays for work that later ones can reuse; it is
        // printed on its own.
        var first = ways[0];
        ways.RemoveAt(0);
        // The count is read after the removal: 15 visits are left, and index 7 is their middle.
        var median = ways.Select(static way => way.Total).Order().ElementAt(ways.Count / 2);
        Console.WriteLine(FormattableString.Invariant(
            $"{name}: {median:F0} ms, longest frame {ways.Max(static way => way.LongestFrame):F1} ms, {ways.Sum(static way => way.Dropped)} dropped in {ways.Count} visits; the first time {first.Total:F0} ms"));
    }

    /// <summary>The screen takes taps, and its rows are filled.</summary>
    private static bool ShowsPlayers() =>
        SceneManager.Instance.GetTopNode() is { ActiveTransaction: TransactionVariant.None, Controller: TournamentScene screen }
        && screen.Object.GetInChildren<TournamentUserView>().Count(static row => row.Object.IsActiveInHierarchy) >= RowsInSight;

    private static void Join(RunningGame game)
    {
        var tournaments = game.UntilHome().UntilSignedIn().Application.GetRepositoriesFactory().CreateTournamentsRepository();
        var save = tournaments.SaveTournamentGameStatistics("monthly_classic", new(500, 500, 1, 1, 0, 0, 0, 0, 60, true));
        // Waits for the save and then for the cloud calls that follow it, so that the record is
        // there when the game closes.
        game.Host.Until(() => save.IsCompleted).Run(0.1f).Until(static () => !CloudCalls.AreRunning);
    }

    /// <summary>Puts copies of the one player there is into the cloud's file.</summary>
    private static void AddRivals(string file, int count)
    {
        var cloud = JsonNode.Parse(File.ReadAllText(file))!;
        var players = FindCollection(cloud, TournamentsSeasonsPlayersScheme.GetCollectionPath())!.AsObject();
        // Single throws unless there is exactly one record, so Join has to have run on a new
        // folder.
        var (id, player) = players.Single();
        // The part after the first hyphen is the user id; the part before it stays the same in
        // each copied key.
        var userId = id.Split('-', 2)[1];
        var text = player!.ToJsonString();
        // Rival 0 gets 1000 points, rival 3 gets 23757 % 9000 + 1000 = 6757, so the table's order
        // differs from the file's. The largest product, 9999 * 7919, still fits an int.
        for (var i = 0; i < count; i++)
            players[id.Replace(userId, $"rival{i}")] = JsonNode.Parse(text.Replace(userId, $"rival{i}").Replace("500", $"{(i * 7919 % 9000) + 1000}"));
        File.WriteAllText(file, cloud.ToJsonString(new JsonSerializerOptions()));
    }

    /// <summary>
    /// Top-level values that are not objects are skipped, and the first object holding the name
    /// wins.
    /// </summary>
    private static JsonNode? FindCollection(JsonNode cloud, string name) =>
        cloud.AsObject().Select(static property => property.Value).OfType<JsonObject>().Select(part => part[name]).FirstOrDefault(static found => found is not null);
}
