/*
 * Starts the game server inside this process on a temporary folder and measures it through test
 * players. One player's calls are timed one by one first; then a thousand players sign in and play
 * at once, which gives a throughput. The balances are compared with the expected sum at the end,
 * so that speed gained by losing updates would show.
 */
using System.Diagnostics;
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Brindle.Server.Tests;

namespace Kestrova.Bench;

/// <summary>How fast the tile game's server answers one player, and a thousand at once. Server and players share this machine.</summary>
internal static class ServerBench
{
    private const int Players = 1000;
    private const int GamesOfEach = 5;

    public static int Measure()
    {
        var folder = Directory.CreateTempSubdirectory("brindle-server-").FullName;
        try
        {
            Measure(folder).GetAwaiter().GetResult();
            return 0;
        }
        finally
        {
            // Runs after a failed measurement too; by then the server has been disposed, as it
            // belongs to the inner method.
            Directory.Delete(folder, recursive: true);
        }
    }

    private static async Task Measure(string folder)
    {
        await using var server = await GameServer.Start(new() { Folder = folder, Patience = null });
        var alone = new Player(new(server.Address));
        await alone.SignIn();
        // Three rounds are printed separately, so that slower early calls can be told from later
        // ones.
        for (var round = 0; round < 3; round++)
        {
            await Report("wallet, one player", 1000, () => alone.Chips());
            await Report("paid and won game, one player", 300, () => alone.Win(10));
        }

        var players = Enumerable.Range(0, Players).Select(_ => new Player(new(server.Address))).ToArray();
        var all = Stopwatch.StartNew();
        await Task.WhenAll(players.Select(player => player.SignIn()));
        Console.WriteLine($"{Players} players signed in at once after {all.ElapsedMilliseconds} ms");

        all.Restart();
        // Only the players run side by side; the games of one player follow each other.
        await Task.WhenAll(players.Select(async player =>
        {
            for (var game = 0; game < GamesOfEach; game++)
                await player.Win(10);
        }));
        // Each game counts twice, as a purchase and as a result: 1000 * 5 * 2 = 10,000 operations.
        Console.WriteLine($"{Players} players at once: {Players * GamesOfEach * 2 / all.Elapsed.TotalSeconds:F0} purchases and results a second");

        var balances = await Task.WhenAll(players.Select(player => player.Chips()));
        // Five wins of 100 net on top of 1000 chips make 1500 for each player.
        var wrong = balances.Count(chips => chips != 1000 + (GamesOfEach * 100));
        Console.WriteLine($"{wrong} wrong balances"); // a request that fails would have ended the measurement
    }

    private static async Task Report(string what, int times, Func<Task> call)
    {
        var durations = new List<double>(times);
        for (var time = 0; time < times; time++)
        {
            var start = Stopwatch.GetTimestamp();
            await call();
            durations.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }

        durations.Sort();
        // With 1000 sorted durations these are the entries at index 500 and 990.
        Console.WriteLine($"{what}: median {durations[times / 2]:F2} ms, 99th percentile {durations[times * 99 / 100]:F2} ms");
    }
}
