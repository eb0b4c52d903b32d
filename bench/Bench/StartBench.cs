/*
 * Measures starts by launching this same program again with a word that names what to show, then
 * reading the line the child writes to its error stream. Compare sets the engine's window against
 * a bare SDL and Skia one, and CompareGames does the same for the two games. The two Show methods
 * draw the windows that are compared. Run handles one child from its fresh data folder to its
 * parsed figures, and the medians of 15 runs are printed.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Kestrova.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Kestrova.Bench;

/// <summary>
/// From the process's start to the first frame: the engine's window beside a bare one that makes the same picture with SDL and Skia alone.
/// Each run is a process of its own and needs a display.
/// </summary>
internal static unsafe partial class StartBench
{
    private const int Runs = 15;
    private const string Title = "Zandle";

    public static int Compare()
    {
        // The figures of these two runs are thrown away, so that a cold first start of either kind
        // stays out of the medians.
        Run("bare");
        Run("engine");
        List<(double Time, double Memory)> bare = [];
        List<(double Time, double Memory)> engine = [];
        // The two kinds take turns, so that a change in the machine's load during the measurement
        // touches both alike.
        for (var i = 0; i < Runs; i++)
        {
            bare.Add(Run("bare"));
            engine.Add(Run("engine"));
        }

        Report("start to first frame, ms", Median(bare, static run => run.Time), Median(engine, static run => run.Time));
        Report("resident memory, MB", Median(bare, static run => run.Memory), Median(engine, static run => run.Memory));
        return 0;
    }

    /// <summary>Both games, each started on a fresh folder: their first frame, and the processor's time in a start and some idle seconds.</summary>
    public static int CompareGames()
    {
        foreach (var game in new[] { "zandle", "brindle" })
        {
            List<(double Time, double Memory)> runs = [];
            for (var i = 0; i < Runs; i++)
                runs.Add(Run(game, seconds: 1));
            Console.WriteLine(FormattableString.Invariant(
                $"{game}: first frame after {Median(runs, static run => run.Time):F1} ms, {Median(runs, static run => run.Memory):F1} MB"));
            // A separate, longer run, whose start time is not used. The callback sleeps one second
            // less than the ten passed to the child, so that the process can still be asked for
            // its processor time.
            Run(game, seconds: 10, static process =>
            {
                Thread.Sleep(9000);
                Console.WriteLine(FormattableString.Invariant($"  processor in 9 s: {process.TotalProcessorTime.TotalSeconds:F2} s"));
            });
        }

        return 0;
    }

    public static int ShowEngineWindow()
    {
        SceneLoader.Register(Title, static scene =>
        {
            var root = new SceneObject(Title, scene);
            // The gradient, the title and its colour have to stay the same as in ShowBareWindow,
            // or the ratio would compare different pictures.
            root.Add<Panel>(static panel => panel.Gradient = new(Color.Hex("#F9FAFE"), Color.Hex("#E9EDFB")));
            var name = new SceneObject("Name", root);
            name.Add<TextLabel>(static label => (label.Text, label.Face, label.FontSize, label.Color) = (Title, FontFace.Bold, 150, Color.Hex("#4255D6")));
        });
        // Whatever the engine logs first ends the game; the text itself is not looked at.
        EngineLog.Written += static (_, _) => GameHost.Current!.Quit();
        return DesktopHost.Run(new DesktopOptions(Title, Title) { Drawing = Drawing.Raster, ReportStart = true });
    }

    public static int ShowBareWindow()
    {
        SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);
        // Turns off acceleration of the window's surface, so that this window is drawn in plain
        // memory as the engine's raster one is. It has to be set before the surface is requested.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
        var window = SDL_CreateWindow(Title, 540, 960, SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        var target = SDL_GetWindowSurface(window);
        // Skia draws straight into the window's own pixels, without a copy. Size and row length
        // come from the surface, since a dense display can give it more pixels than 540 by 960.
        using var surface = SKSurface.Create(new SKImageInfo(target->w, target->h, SKColorType.Bgra8888, SKAlphaType.Opaque), target->pixels, target->pitch);
        using var file = typeof(DesktopHost).Assembly.GetManifestResourceStream("fonts/Roboto-Bold.ttf")!;
        using var font = new SKFont(SKTypeface.FromStream(file), 75) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        using var ground = new SKPaint { IsAntialias = true };
        ground.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, target->h), [0xFFF9FAFE, 0xFFE9EDFB], SKShaderTileMode.Clamp);
        using var ink = new SKPaint { IsAntialias = true, Color = 0xFF4255D6 };
        surface.Canvas.DrawRect(0, 0, target->w, target->h, ground);
        // The height given is that of the baseline, so 27 pixels are added to bring the letters to
        // the middle: 507 on a surface 960 high.
        surface.Canvas.DrawText(Title, target->w / 2f, target->h / 2f + 27, SKTextAlign.Center, font, ink);
        SDL_UpdateWindowSurface(window);
        // Comes after the window's update, so that the time covers a picture that has been handed
        // over.
        DesktopHost.ReportStart();
        SDL_Quit();
        return 0;
    }

    private static (double Time, double Memory) Run(string kind, int seconds = 0, Action<Process>? meanwhile = null)
    {
        var data = Directory.CreateTempSubdirectory("start-bench-").FullName;
        ProcessStartInfo start = new(Environment.ProcessPath!, [kind, $"{seconds}"]) { RedirectStandardError = true };
        (start.Environment["ZANDLE_DATA"], start.Environment["BRINDLE_DATA"]) = (data, data);
        using var process = Process.Start(start)!;
        meanwhile?.Invoke(process);
        // Reading until the stream closes comes before the wait: a child blocked on a full pipe
        // would never exit. Without a matching line the groups are empty, and Number throws.
        var report = StartReport().Match(process.StandardError.ReadToEnd());
        process.WaitForExit();
        Directory.Delete(data, recursive: true);
        return (Number(report.Groups[1]), Number(report.Groups[2]));
    }

    /// <summary>
    /// Takes the middle of the sorted values, index 7 of 15; an even count would give the upper of
    /// the two middle ones.
    /// </summary>
    private static double Median(List<(double Time, double Memory)> runs, Func<(double Time, double Memory), double> of) =>
        runs.Select(of).Order().ElementAt(runs.Count / 2);

    private static void Report(string what, double bare, double engine) =>
        Console.WriteLine(FormattableString.Invariant($"{what}: bare {bare:F1}, engine {engine:F1}, ratio {engine / bare:F2}"));

    /// <summary>
    /// The child's decimal point is read the same under any regional settings.
    /// </summary>
    private static double Number(Group digits) => double.Parse(digits.ValueSpan, CultureInfo.InvariantCulture);

    /// <summary>
    /// "First frame after 123.4 ms, 56.7 MB" gives 123.4 as time and 56.7 as memory.
    /// </summary>
    [GeneratedRegex(@"First frame after ([\d.]+) ms, ([\d.]+) MB")]
    private static partial Regex StartReport();
}
