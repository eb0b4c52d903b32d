using System.Diagnostics;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Tests.Faults;

/// <summary>A player in a process of their own, who competes in the cloud that others use at the same time.</summary>
internal static class Rival
{
    public const string Command = "compete";

    private const string Tournament = "monthly_classic";

    public static void Compete(string folder, string device, int games)
    {
        using var home = new Household(folder);
        home.Play(device);
        for (var i = 0; i < games; i++)
            home.Wait(home.Game.GetTournamentsService().SaveTournamentGameStatistics(Tournament, "classic", [new("total_score", new PropertyValue(10))]));
        home.Settle();
    }

    public static Process Start(string folder, string device, int games) => Process.Start(new ProcessStartInfo(
        Environment.ProcessPath!, [typeof(Rival).Assembly.Location, Command, folder, device, $"{games}"])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
    })!;

    /// <summary>The points of everybody in the running season, as the cloud has them.</summary>
    public static List<int> ReadScores(Household home)
    {
        var tournaments = home.Game.GetTournamentsService();
        var season = home.Wait(tournaments.GetTournament(Tournament, DataSource.Remote)).LastSeason!.Value.Id;
        var rows = home.Wait(tournaments.GetTournamentLeaderboard(new(Tournament, season, "classic", "total_score", null), DataSource.Remote));
        return [.. rows.Select(row => (int)row.Score.PropertyValue.Value)];
    }
}
