using System.Globalization;

namespace Kestrova.Engine;

public enum Drawing
{
    /// <summary>OpenGL where a graphics card offers it, else the processor.</summary>
    Automatic,
    OpenGl,
    Raster,
}

/// <summary>How the desktop window opens.</summary>
public sealed record DesktopOptions(string Title, string FirstScene)
{
    public int Width { get; init; } = 540;

    public int Height { get; init; } = 960;

    public Drawing Drawing { get; init; }

    /// <summary>Ends the program after that many seconds; 0 never does.</summary>
    public double QuitAfter { get; init; }

    /// <summary>Writes the time from the process's start to the first frame to the log.</summary>
    public bool ReportStart { get; init; }

    /// <summary>What a second window on the same player's data says before it ends.</summary>
    public Func<string> AlreadyOpen { get; init; } = static () => "The game is already open.";

    /// <summary>The link that the game was started with, as desktops do when the player opens one.</summary>
    public Uri? Link { get; init; }

    /// <summary>Takes that link, and each with which the game is started once more while its window is open. Without it links lead nowhere.</summary>
    public Action<Uri>? OpenLink { get; init; }

    /// <summary>Called once, before the first scene loads.</summary>
    public Action? Prepare { get; init; }

    /// <summary>
    /// The same with the switches of the command line: --opengl and --raster choose how the window is drawn, --quit-after SECONDS
    /// ends it by itself, --report-start logs how long the start took. A web address among them is the link to open.
    /// </summary>
    public DesktopOptions With(string[] switches) => this with
    {
        Drawing = switches.Contains("--opengl") ? Drawing.OpenGl : switches.Contains("--raster") ? Drawing.Raster : Drawing.Automatic,
        QuitAfter = SecondsAfter(switches, "--quit-after"),
        ReportStart = switches.Contains("--report-start"),
        Link = switches.Select(LinkDoor.Read).FirstOrDefault(static link => link is not null),
    };

    private static double SecondsAfter(string[] switches, string name) =>
        double.TryParse(switches.SkipWhile(word => word != name).Skip(1).FirstOrDefault(), CultureInfo.InvariantCulture, out var seconds) ? seconds : 0;
}
