using System.Diagnostics;
using Kestrova.Brindle.Server.Hosting;

namespace Kestrova.Bench;

/// <summary>How soon a move is seen by the other player, while 500 tables play as fast as quick people do. All share this machine.</summary>
internal static class RoomsBench
{
    private const int Tables = 500;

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
        await using var server = await GameServer.Start(new() { Folder = folder, Patience = null });
        var start = Stopwatch.GetTimestamp();
        var tables = await Task.WhenAll(Enumerable.Range(0, Tables).Select(_ => TableOnBench.Lay(new(server.Address))));
        Console.WriteLine($"{Tables} tables laid after {Stopwatch.GetElapsedTime(start).TotalSeconds:F1} s");

        using var end = new CancellationTokenSource(s_time);
        await Task.WhenAll(tables.Select(table => table.Play(end.Token)));

        List<double> delays = [.. tables.SelectMany(static table => table.Delays).Order()];
        Console.WriteLine($"{delays.Count / s_time.TotalSeconds:F0} moves a second; seen by the other after: "
            + $"median {delays[delays.Count / 2]:F2} ms, 99th percentile {delays[delays.Count * 99 / 100]:F2} ms, worst {delays[^1]:F1} ms");
        await Task.WhenAll(tables.Select(static table => table.DisposeAsync().AsTask()));
    }
}
