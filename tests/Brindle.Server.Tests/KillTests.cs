/*
 * Runs the server as a child process against a temporary folder and checks how it behaves when
 * killed, started twice or given data it can not use. The folder reaches the child through an
 * environment variable, which the constructor sets and Dispose clears, so a server has to be
 * started between the two. In the kill test, StubbornPlayer instances keep sending requests while
 * the server is killed and restarted, and afterwards compare the server's figures with their own.
 */
using System.Diagnostics;
using System.Globalization;
using Kestrova.Common.Data.Cloud;
using Kestrova.Engine;
using Kestrova.SQLite;

namespace Kestrova.Brindle.Server.Tests;

public sealed class KillTests : IDisposable
{
    private const int Players = 8;
    private const string FolderSetting = "BRINDLE_SERVER_DATA";

    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-server-").FullName;

    public KillTests()
    {
        ThisGame.Name = "Brindle";
        // A child process inherits the environment of its parent, so this has to be set before
        // Start is called.
        Environment.SetEnvironmentVariable(FolderSetting, _folder);
    }

    /// <summary>SERVER_KILLS=200 kills it more often than there is time for every day.</summary>
    private static int Kills => int.TryParse(Environment.GetEnvironmentVariable("SERVER_KILLS"), CultureInfo.InvariantCulture, out var kills) ? kills : 4;

    [Fact]
    public async Task Killed_at_any_moment_nothing_is_lost_or_doubled()
    {
        var server = Start();
        var players = Enumerable.Range(0, Players).Select(_ => new StubbornPlayer()).ToArray();
        using var end = new CancellationTokenSource();
        var playing = players.Select(player => Task.Run(() => player.PlayUntil(end.Token))).ToArray();

        // A busy machine may leave the players no request to cut off, so it goes on until enough were.
        for (var kill = 0; kill < Kills || (Interruptions() < Kills && kill < 10 * Kills); kill++)
        {
            // Waiting until a server can be found gives the players something to talk to. The
            // random 0 to 299 ms then let the kill land at varying points of their requests.
            await StubbornPlayer.FindServer();
            await Task.Delay(Random.Shared.Next(300));
            server.Kill();
            await server.WaitForExitAsync();
            server = Start();
        }

        // This only keeps the players from starting another round. A request under way is still
        // repeated until answered, so the last server must live until the books are checked.
        await end.CancelAsync();
        await Task.WhenAll(playing);
        foreach (var player in players)
            await player.CheckTheBooks();

        // With 4 kills the loop runs 4 to 40 rounds. If even 40 cut off fewer than 4 requests, the
        // test has proved too little and fails.
        Assert.True(Interruptions() >= Kills);
        server.Kill();
        await server.WaitForExitAsync();

        int Interruptions() => players.Sum(static player => player.Interruptions);
    }

    [Fact]
    public async Task A_second_server_leaves_the_data_to_the_first()
    {
        var first = Start();
        await StubbornPlayer.FindServer();
        var address = ServerPlace.Find();

        var second = Start();
        await second.WaitForExitAsync().WaitAsync(TimeSpan.FromSeconds(30));

        Assert.Equal(0, second.ExitCode);
        // The second server must neither take over the place that clients look up nor remove it
        // when it exits.
        Assert.Equal(address, ServerPlace.Find());
        first.Kill();
        await first.WaitForExitAsync();
    }

    [Fact]
    public async Task A_server_that_can_not_use_its_data_says_so_in_one_line()
    {
        using (var data = new SQLiteConnection(Path.Combine(_folder, "Brindle.db"), isTraceEnabled: false))
        {
            data.Open();
            data.Execute("PRAGMA user_version = 1000");
        }

        using var server = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Brindle.Server.dll")]) { RedirectStandardError = true })!;

        Assert.Equal("error: The server can not run: The data is of a newer server (version 1000).", (await server.StandardError.ReadToEndAsync()).Trim());
        await server.WaitForExitAsync();
        Assert.Equal(1, server.ExitCode);
    }

    public void Dispose()
    {
        Environment.SetEnvironmentVariable(FolderSetting, null);
        Directory.Delete(_folder, recursive: true);
    }

    private static Process Start() =>
        Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Brindle.Server.dll")]) { RedirectStandardOutput = true })!;
}
