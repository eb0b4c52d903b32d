using System.Diagnostics;
using System.Globalization;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Bench;

/// <summary>
/// What the back-end framework adds to the start of a game whose database exists: from the first touch until the configuration is
/// known to be current. Each run is a process of its own, for most of it is code that runs for the first time. A published game has
/// that code compiled: publish with -p:PublishReadyToRun=true to measure it.
/// </summary>
internal static class FrameworkStartBench
{
    private const int Runs = 15;

    public static int Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench-").FullName;
        Run(folder);
        var runs = Enumerable.Range(0, Runs).Select(_ => Run(folder)).ToList();
        Directory.Delete(folder, recursive: true);
        var synchronised = Median(runs, static run => run.Synchronised);
        var call = Median(runs, static run => run.Call);
        Console.WriteLine(FormattableString.Invariant($"database open and synchronised: {synchronised:F1} ms; cloud on its way: {call:F1} ms"));
        return 0;
    }

    public static int Start(string folder)
    {
        var synchronised = TimeSpan.Zero;
        using var host = new HeadlessHost(dataFolder: folder);
        CloudPlatform.Device = new LocalCloud(Path.Combine(folder, "cloud"), Path.Combine(folder, "session"));
        var clock = Stopwatch.StartNew();
        EngineLog.Written += (_, line) =>
        {
            if (line.EndsWith("Game environment initialized;", StringComparison.Ordinal))
                synchronised = clock.Elapsed;
        };
        var start = new NimbalApplication(new ApplicationModule()).Initialize(ConfigurationAssets.Paths);
        var call = clock.Elapsed;
        host.Until(() => start.IsCompleted);
        Console.WriteLine(FormattableString.Invariant($"{call.TotalMilliseconds} {synchronised.TotalMilliseconds}"));
        return 0;
    }

    private static (double Call, double Synchronised) Run(string folder)
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, ["framework-run", folder]) { RedirectStandardOutput = true, RedirectStandardError = true })!;
        process.BeginErrorReadLine();
        var words = process.StandardOutput.ReadToEnd().Split();
        process.WaitForExit();
        return (double.Parse(words[0], CultureInfo.InvariantCulture), double.Parse(words[1], CultureInfo.InvariantCulture));
    }

    private static double Median(List<(double Call, double Synchronised)> runs, Func<(double Call, double Synchronised), double> of) =>
        runs.Select(of).Order().ElementAt(runs.Count / 2);
}
