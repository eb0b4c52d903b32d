/*
 * Scrolls the journey's map from position 0 to 1 in 241 frames and prints how long they took.
 * Measure signs in, saves a running event so that there is a journey to show, opens its screen and
 * then times each frame: the new scroll position, a step and a drawing.
 */
using System.Diagnostics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Results;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>What a frame costs while the journey's map is scrolled, drawn by the processor at full HD.</summary>
internal static class JourneyBench
{
    private const int Width = 1080;
    private const int Height = 1920;
    private const int Frames = 240;

    public static int Measure()
    {
        using var game = new RunningGame(width: Width, height: Height);
        game.UntilHome().UntilSignedIn();
        game.Application.GetRepositoriesFactory().CreateJourneyRepository().SaveJourneyEvent(new(
            WallClock.UtcNow.AddDays(-1), WallClock.UtcNow.AddDays(5), started: true, completed: false, Endings.JourneyLevel(1)));
        ZandleNavigator.Instance.OpenJourney();
        game.UntilOpen(JourneyScene.Endpoint).Host.Run(6);
        var map = game.Scene<JourneyScene>().Object.GetInChildren<ScrollRectEx>().First();
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        List<double> frames = [];
        for (var i = 0; i <= Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            map.VerticalPosition = i / (float)Frames;
            game.Host.Step();
            Renderer.Draw(surface.Canvas, Width, Height);
            frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        // Read before the sort, which loses the order. The report takes this frame to be the
        // longest, so that it sorts to the end and the longest of the others is frames[^2]. Of 241
        // values, index 120 is the median and index 228 the mark for 95 of 100.
        var first = frames[0];
        frames.Sort();
        Console.WriteLine(FormattableString.Invariant(
            $"journey map, {Width} x {Height}: median frame {frames[Frames / 2]:F1} ms, 95 of 100 within {frames[Frames * 95 / 100]:F1} ms, longest of the others {frames[^2]:F1} ms; the first, which draws the mountains, {first:F0} ms"));
        return 0;
    }
}
