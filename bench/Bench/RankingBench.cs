/*
 * Times how long the tournament's table and the leaderboard take to open from home and how they
 * scroll, with 100 and then 10,000 rivals. Each size gets a temporary folder and two games: the
 * first joins the tournament so that the cloud's file holds one player record, and the second is
 * measured after that record has been multiplied in the file. Visit opens a screen again and
 * again, collecting one list of openings and one of scrolls, and Report turns each list into a
 * printed line.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Players;

namespace Kestrova.Bench;

/// <summary>How long the tournament's table and the leaderboard take to show what the device knows, and how they scroll, however many players the cloud has.</summary>
internal static class RankingBench
{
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
        // This game has to be disposed before its cloud file is rewritten; the measured one starts
        // only afterwards, on the same folder.
        using (var game = new RunningGame(folder: folder))
            Join(game);
        AddRivals(Path.Combine(folder, "cloud", "cloud.json"), players);

        using (var game = new RunningGame(folder: folder, prepare: static game => game.Prefs.TournamentTutorialCompleted = true))
        {
            // Cloud calls left over from signing in have to end here, or they would run into the
            // first timed opening.
            game.UntilHome().UntilSignedIn().Host.Run(1).Until(static () => !CloudCalls.AreRunning);
            Visit<TournamentScene, TournamentUserView>(game, $"tournament of {players} players", static navigator => navigator.OpenTournament());

            // Scores lie between 1000 and 9999: rival 1 gets 7919 + 1000 = 8919, rival 2 gets
            // 15838 % 9000 + 1000 = 7838. As 7919 and 9000 share no factor, scores repeat only
            // after 9000 rivals.
            var rivals = CloudPlatform.Device.WriteAsServer(
                [.. Enumerable.Range(0, players).SelectMany(static i => Neighbours.Describe($"Rival {i}", i * 7919 % 9000 + 1000))]);
            game.Host.Until(() => rivals.IsCompleted);
            var known = NimbalApplication.GetInstance().GetUsersService().GetLeaderboard(new("classic", "max_score", true, 100), DataSource.Remote);
            game.Host.Until(() => known.IsCompleted);
            Visit<LeaderboardScene, LeaderboardUserView>(
                game, $"leaderboard of {players} players", navigator => navigator.OpenLeaderboard(game.Scene<MainMenuScene>()));
        }

        Directory.Delete(folder, recursive: true);
    }

    private static void Visit<TScreen, TRow>(RunningGame game, string name, Action<IZandleNavigator> open)
        where TScreen : SceneController where TRow : Component
    {
        List<HomeBench.Way> openings = [], scrolls = [];
        // Runs 16 times, because Report takes the first visit out and 15 have to remain.
        for (var visit = 0; visit <= Visits; visit++)
        {
            openings.Add(HomeBench.Travel(game, open, ShowsPlayers<TScreen, TRow>));
            game.Host.Run(3).Until(static () => !CloudCalls.AreRunning).Run(3);
            var list = game.Scene<TScreen>().Object.GetInChildren<ListView>().First();
            var frames = HomeBench.After(FramesToScroll);
            var offset = 0f;
            scrolls.Add(HomeBench.Travel(game, static _ => { }, () =>
            {
                // The end condition itself moves the list, 0.37 of a row further each time it is
                // asked (0.37, 0.74, 1.11 rows and so on), while the opening action does nothing.
                list.Content.AnchoredPosition = new(0, offset += UserRow.Height * 0.37f);
                return frames();
            }));
            // The way back is travelled with the same helper, but its times are dropped.
            HomeBench.Travel(game, HomeBench.GoHome, HomeBench.IsHome);
            game.Host.Run(1);
        }

        Report($"{name}, from home", openings);
        Report($"{name}, {FramesToScroll} frames of scrolling", scrolls);
    }

    private static void Report(string name, List<HomeBench.Way> ways)
    {
        var first = ways[0];
        // This shortens the caller's list, so the median, longest frame and dropped frames cover
        // the repeated visits alone. At least one more visit has to be left, or ElementAt throws.
        ways.RemoveAt(0);
        var median = ways.Select(static way => way.Total).Order().ElementAt(ways.Count / 2);
        Console.WriteLine(FormattableString.Invariant(
            $"{name}: {median:F0} ms, longest frame {ways.Max(static way => way.LongestFrame):F1} ms, {ways.Sum(static way => way.Dropped)} dropped in {ways.Count} visits; the first time {first.Total:F0} ms"));
    }

    /// <summary>The screen takes taps, and its rows are filled.</summary>
    private static bool ShowsPlayers<TScreen, TRow>() where TScreen : SceneController where TRow : Component =>
        SceneManager.Instance.GetTopNode() is { ActiveTransaction: TransactionVariant.None, Controller: TScreen screen }
        && screen.Object.GetInChildren<TRow>().Count(static row => row.Object.IsActiveInHierarchy) >= RowsInSight;

    private static void Join(RunningGame game)
    {
        var tournaments = game.UntilHome().UntilSignedIn().Application.GetRepositoriesFactory().CreateTournamentsRepository();
        var save = tournaments.SaveTournamentGameStatistics("monthly_classic", new(500, 500, 1, 1, 0, 0, 0, 0, 60, true));
        game.Host.Until(() => save.IsCompleted).Run(0.1f).Until(static () => !CloudCalls.AreRunning);
    }

    /// <summary>Puts copies of the one player there is into the cloud's file.</summary>
    private static void AddRivals(string file, int count)
    {
        var cloud = JsonNode.Parse(File.ReadAllText(file))!;
        var players = FindCollection(cloud, TournamentsSeasonsPlayersScheme.GetCollectionPath())!.AsObject();
        var (id, player) = players.Single();
        // Splits at the first hyphen only, so a user id that has hyphens itself stays whole:
        // "a-b-c" gives "b-c".
        var userId = id.Split('-', 2)[1];
        var text = player!.ToJsonString();
        // The player's own record stays beside the copies, so 100 rivals make 101 entries. The 500
        // that Join saved is the text each copy's score replaces.
        for (var i = 0; i < count; i++)
            players[id.Replace(userId, $"rival{i}")] = JsonNode.Parse(text.Replace(userId, $"rival{i}").Replace("500", $"{(i * 7919 % 9000) + 1000}"));
        File.WriteAllText(file, cloud.ToJsonString(new JsonSerializerOptions()));
    }

    /// <summary>
    /// Looks one level down, in each object directly under the root, and gives null if none of them
    /// has the name.
    /// </summary>
    private static JsonNode? FindCollection(JsonNode cloud, string name) =>
        cloud.AsObject().Select(static property => property.Value).OfType<JsonObject>().Select(part => part[name]).FirstOrDefault(static found => found is not null);
}
