using System.Diagnostics;
using System.Runtime;
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;

namespace Kestrova.Bench;

/// <summary>How soon a move is seen by the other player, while 500 tables play as fast as quick people do. All share this machine.</summary>
internal static class RoomsBench
{
    private const int Tables = 500;

    /// <summary>More than the players use up in one stage.</summary>
    private const long PlayersMemory = 1L << 30;

    private static readonly TimeSpan s_glance = TimeSpan.FromMilliseconds(20);
    private static readonly TimeSpan s_time = TimeSpan.FromSeconds(15);

    public static int Measure()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-rooms-").FullName;
        try
        {
            Measure(folder).GetAwaiter().GetResult();
            return 0;
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static async Task Measure(string folder)
    {
        ThisGame.Name = "Brindle";

        // A process of its own, as in real life: neither waits for the other's garbage.
        Environment.SetEnvironmentVariable("BRINDLE_SERVER_DATA", folder);
        using var server = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Brindle.Server.dll"), "--keep"]) { RedirectStandardOutput = true })!;
        ServerAddress? place;
        while ((place = ServerPlace.Find()) is null)
            await Task.Delay(s_glance);

        var address = new Uri($"http://127.0.0.1:{place.Port}");
        var start = Stopwatch.GetTimestamp();
        var tables = await Task.WhenAll(Enumerable.Range(0, Tables).Select(_ => TableOnBench.Lay(address)));
        Console.WriteLine($"{Tables} tables laid after {Stopwatch.GetElapsedTime(start).TotalSeconds:F1} s");

        // The first ones find a server that is still being compiled.
        foreach (var stage in new[] { "at first", "then" })
        {
            var work = server.TotalProcessorTime;
            using var end = new CancellationTokenSource(s_time);

            // Players sit at machines of their own, so none of them waits while the garbage of all is collected.
            GC.TryStartNoGCRegion(PlayersMemory);
            await Task.WhenAll(tables.Select(table => table.Play(end.Token)));
            if (GCSettings.LatencyMode == GCLatencyMode.NoGCRegion)
                GC.EndNoGCRegion();
            else
                Console.WriteLine("The players ran out of memory, and have waited for their own garbage.");
            Report(stage, tables);
            server.Refresh();
            Console.WriteLine($"the server took {(server.TotalProcessorTime - work) / s_time:P0} of one processor");
        }

        server.Kill();
        await server.WaitForExitAsync();
    }

    private static void Report(string stage, TableOnBench[] tables)
    {
        List<double> delays = [.. tables.SelectMany(static table => table.Delays).Order()];
        Array.ForEach(tables, static table => table.Delays.Clear());
        Console.WriteLine($"{stage} {delays.Count / s_time.TotalSeconds:F0} moves a second; seen by the other after: "
            + $"median {delays[delays.Count / 2]:F2} ms, 95th percentile {delays[delays.Count * 95 / 100]:F2} ms, 99th {delays[delays.Count * 99 / 100]:F2} ms, worst {delays[^1]:F1} ms");
    }
}
