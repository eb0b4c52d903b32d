/*
 * Times the ways between screens in a whole running game and prints a line for each. Measure
 * prepares a player with five years of results, then makes the same round through the screens
 * again and again; its local function Go hands each way to Travel and collects the results by
 * name. Travel starts the navigation, then steps and draws until a condition holds. The order of
 * the ways matters, as each starts from the screen where the one before ended.
 */
using System.Diagnostics;
using Kestrova.Common.Data.Repositories;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Results;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>
/// How long the player waits between home and the other screens, at 60 frames a second: from the tap until the next screen takes taps,
/// animations included. A frame whose work takes longer than its time is a dropped one.
/// </summary>
internal static class HomeBench
{
    private const int Width = 540;
    private const int Height = 960;
    private const int Runs = 15;
    private const int Years = 5;
    private const double FrameTime = 1000 / 60.0;

    private static readonly SKSurface s_surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));

    public static int Measure()
    {
        using var game = new RunningGame(width: Width, height: Height);
        game.UntilHome().UntilSignedIn().Host.Run(2);
        PlayForYears(game);
        new DailyChallengesPlayerPrefsRepository().DailyChallengesInfoShowed = true;
        Dictionary<string, List<Way>> ways = [];
        // One round more than Runs, since the first, with its one-time work, is reported apart
        // from the rest.
        for (var run = 0; run <= Runs; run++)
        {
            Go("home to a board", static navigator => navigator.OpenGame(GameViewModel.NewGame, null), TakesTaps);
            Go("game to home", GoHome, IsHome);
            Go("home to five years of awards", static navigator => navigator.OpenAwards(AwardsPage.Daily), ShowsYears);
            Go("awards to home", GoHome, IsHome);
            Go("home to hints", static navigator => navigator.OpenMainMenu(new(MainMenuPage.Shop)), static () => IsOn(MainMenuPage.Shop));
            Go("hints to home", GoHome, IsHome);
            Go("home to the months", static navigator => navigator.OpenMainMenu(new(MainMenuPage.DailyChallenges)), static () => IsOn(MainMenuPage.DailyChallenges));
            Go("a month back", _ => game.Scene<DailyChallengesFragmentScene>().Presenter.OnBtnPreviousMonthClick(), After(frames: 40));
            Go("another month back", _ => game.Scene<DailyChallengesFragmentScene>().Presenter.OnBtnPreviousMonthClick(), After(frames: 40));
            Go("months to home", GoHome, IsHome);
            // The result screen is opened outside Go, so only the way back from it is timed.
            ZandleNavigator.Instance.OpenGameResult(Endings.Classic(1284, 12480), null);
            game.UntilOpen(GameResultScene.Endpoint).Host.Run(1);
            Go("result to home", GoHome, IsHome);
        }

        foreach (var (name, runs) in ways)
        {
            // Taken out before the medians and the sum of dropped frames are made, which then
            // cover the 15 later ways.
            var first = runs[0];
            runs.RemoveAt(0);
            Console.WriteLine(FormattableString.Invariant(
                $"{name}: {Median(runs, static way => way.Total):F0} ms, longest frame {Median(runs, static way => way.LongestFrame):F1} ms, {runs.Sum(static way => way.Dropped)} dropped in {Runs} ways; the first time {first.Total:F0} ms, longest frame {first.LongestFrame:F1} ms"));
        }

        return 0;

        // Files the way under its name, in a new list the first time, and lets one untimed frame
        // pass before the next way.
        void Go(string name, Action<IZandleNavigator> leave, Func<bool> hasArrived)
        {
            var way = Travel(game, leave, hasArrived);
            (ways.TryGetValue(name, out var known) ? known : ways[name] = []).Add(way);
            game.Host.Run(1);
        }
    }

    /// <summary>A day of each month is enough to have the month on the shelf.</summary>
    private static void PlayForYears(RunningGame game)
    {
        var games = game.Application.GetRepositoriesFactory().CreateZandleGameRepository();
        // AddMonths stops at the end of a shorter month, 31 March becoming 28 or 29 February, so
        // no month is left out or filled twice.
        for (var month = 0; month < Years * 12; month++)
            games.SaveDailyChallengeResult(WallClock.Now.Date.AddMonths(-month), 100, gameData: null);
        game.Host.Run(2);
    }

    /// <summary>
    /// Arrival means that at least 60 monthly summaries exist, not just that the screen has opened.
    /// </summary>
    private static bool ShowsYears() =>
        SceneManager.Instance.GetRootNode()?.Controller is AwardsFragmentScene awards
        && awards.Object.GetInChildren<DailyChallengesMonthlySummaryView>().Count() >= Years * 12;

    /// <summary>Steps and draws frame after frame until the player has arrived.</summary>
    internal static Way Travel(RunningGame game, Action<IZandleNavigator> leave, Func<bool> hasArrived)
    {
        var (total, longest, dropped) = (0.0, 0.0, 0);
        // Runs before the first frame's clock starts: the times cover the frames that follow, not
        // this call.
        leave(ZandleNavigator.Instance);
        do
        {
            var start = Stopwatch.GetTimestamp();
            game.Host.Step();
            if (World.MustDraw)
            {
                Renderer.Draw(s_surface.Canvas, Width, Height);
                World.MustDraw = false;
            }

            var work = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // A frame lasts at least 16.7 ms, however little its work. Work of 5 ms adds 16.7 and
            // drops none; work of 40 ms adds 40 and drops 2, the whole part of 2.4.
            total += Math.Max(work, FrameTime);
            longest = Math.Max(longest, work);
            dropped += (int)(work / FrameTime);
        }
        while (!hasArrived());
        return new(total, longest, dropped);
    }

    /// <summary>
    /// Counts its own calls and turns true at the one numbered frames, so it must be asked once a
    /// frame, as Travel does, and made anew for each way. The count has to be at least 1.
    /// </summary>
    internal static Func<bool> After(int frames) => () => --frames == 0;

    internal static void GoHome(IZandleNavigator navigator) => navigator.OpenMainMenu(new(MainMenuPage.Home));

    internal static bool IsHome() => IsOn(MainMenuPage.Home);

    private static bool IsOn(MainMenuPage page) => SceneManager.Instance.GetRootNode()?.Controller is MainMenuScene menu && menu.ActivePage == page;

    /// <summary>Taps the first digit until it is picked.</summary>
    private static bool TakesTaps()
    {
        if (SceneManager.Instance.GetRootNode()?.Controller is not GameScene screen
            || screen.Object.GetInChildren<GameBoardCellView>().FirstOrDefault(static cell => cell.Object.IsActiveInHierarchy) is not { } cell)
            return false;

        // While the cell is not picked, each call taps again, as the board may not take taps yet;
        // a picked cell is left alone.
        if (cell.State != GameBoardCellView.ViewState.Selected)
        {
            var at = cell.Transform.WorldRect.Center;
            Input.Point(Input.PointerAction.Down, at);
            Input.Point(Input.PointerAction.Up, at);
        }

        return cell.State == GameBoardCellView.ViewState.Selected;
    }

    /// <summary>
    /// The middle of the sorted values, the eighth of 15; of an even count, the upper of the middle
    /// two. An empty list throws.
    /// </summary>
    private static double Median(List<Way> ways, Func<Way, double> of) => ways.Select(of).Order().ElementAt(ways.Count / 2);

    internal sealed record Way(double Total, double LongestFrame, int Dropped);
}
