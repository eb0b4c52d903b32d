using System.Diagnostics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Faults;

/// <summary>A player in a process of their own who writes as fast as they can, until the process is killed.</summary>
internal static class Victim
{
    public const string Command = "play";

    public static void PlayUntilKilled(string folder)
    {
        using var home = Household.Playing(folder, isOffline: true);
        var games = home.Game.GetGamesService();
        var wallets = home.Game.GetWalletsService();
        var round = int.Parse(games.GetGameSave("classic")?.Data ?? "0");
        while (true)
        {
            round++;
            games.StoreTogether(() =>
            {
                games.SaveGame("classic", "classic", $"{round}");
                wallets.EditBalance("lightbulbs", 1);
                games.SaveGameStatistics("classic", [Value("total_games", 1), Value("total_score", 10)]);
            });
            Console.WriteLine(round);
        }
    }

    /// <summary>Plays for that long, then kills the process in whatever it is doing. Returns the last round that it finished.</summary>
    public static int PlayAndKill(string folder, TimeSpan playTime)
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [typeof(Victim).Assembly.Location, Command, folder])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        process.BeginErrorReadLine();
        var finished = ReadRound(process);
        var end = DateTime.UtcNow + playTime;
        while (DateTime.UtcNow < end)
            finished = ReadRound(process);

        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            finished = int.TryParse(line, out var round) ? round : finished;
        process.WaitForExit();
        return finished;
    }

    private static int ReadRound(Process process) =>
        int.Parse(process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The player ended by themselves."));

    private static GamePropertyValue Value(string property, int value) => new(property, new PropertyValue(value));
}
