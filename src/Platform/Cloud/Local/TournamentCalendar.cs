/*
 * Computes the schedules and seasons of a fixed set of tournaments from the time it is given, and
 * stores nothing, so the same time yields the same documents. GetDocuments chooses by collection
 * name and returns nothing for other collections. Each tournament's GetStart maps a season index
 * to a start, and ids, ends and states follow from it.
 */
namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// The service's own hand in tournaments: it starts and ends the seasons by the clock. Each begins as the one before it
/// ends, so that every game counts for one.
/// What was written as the service goes before what the calendar says.
/// </summary>
internal static class TournamentCalendar
{
    private const string Tournaments = "nimbal_tournaments";
    private const string Seasons = "nimbal_tournaments_seasons";
    /// <summary>
    /// Counts the seasons before the latest one, so a tournament lists at most 25.
    /// </summary>
    private const int RememberedSeasons = 24;

    /// <summary>
    /// The group time reaches the documents in seconds: seven days become 604800, one hour 3600.
    /// </summary>
    private static readonly Tournament[] s_tournaments =
    [
        new("monthly_classic", "once_in_a_month", "month", TimeSpan.FromDays(7), GetMonth),
        new("sandbox", "once_in_a_day", "day", TimeSpan.FromHours(1), GetDay),
    ];

    public static Dictionary<string, CloudDocument> GetDocuments(string collection, DateTime now) => collection switch
    {
        Tournaments => s_tournaments.Select(CreateSchedule).ToDictionary(document => document.Id),
        Seasons => s_tournaments.SelectMany(tournament => CreateSeasons(tournament, now)).ToDictionary(document => document.Id),
        _ => [],
    };

    private static CloudDocument CreateSchedule(Tournament tournament) => new(tournament.Id, new CloudFields
    {
        ["id"] = tournament.Id,
        ["is_active"] = true,
        ["start_date"] = tournament.GetStart(0),
        ["period"] = tournament.Period,
        ["season_duration_type"] = tournament.DurationUnit,
        ["season_duration"] = 1L,
        ["season_announce_time"] = 0L,
        ["season_group_time_offset"] = (long)tournament.GroupTime.TotalSeconds,
    });

    private static IEnumerable<CloudDocument> CreateSeasons(Tournament tournament, DateTime now)
    {
        // Finds the latest season that has begun; one starting exactly now counts. On 15 March
        // 2025 the monthly index 2 began on 1 March and index 3 is still ahead, so last is 2 and
        // seasons 0 to 2 are listed. Before the first start it stays 0.
        var last = 0;
        while (tournament.GetStart(last + 1) <= now)
            last++;
        for (var index = Math.Max(0, last - RememberedSeasons); index <= last; index++)
            yield return CreateSeason(tournament, index, now);
    }

    private static CloudDocument CreateSeason(Tournament tournament, int index, DateTime now)
    {
        var start = tournament.GetStart(index);
        // Taking the next season's start as the end leaves neither gap nor overlap; at that very
        // moment this season is completed.
        var end = tournament.GetStart(index + 1);
        // Built from the start date, so a season keeps its id from call to call: monthly index 2
        // gives "monthly_classic_20250301".
        var id = $"{tournament.Id}_{start:yyyyMMdd}";
        return new(id, new CloudFields
        {
            ["id"] = id,
            ["index"] = (long)index,
            ["tournament_id"] = tournament.Id,
            ["state"] = now < end ? "running" : "completed",
            ["group_time_offset"] = (long)tournament.GroupTime.TotalSeconds,
            ["announce_date"] = start,
            ["start_date"] = start,
            ["end_date"] = end,
        });
    }

    /// <summary>
    /// Counted from a fixed first day, so index 14 is 1 March 2026. Moving that day would give
    /// existing seasons other indexes.
    /// </summary>
    private static DateTime GetMonth(int index) => new DateTime(2025, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMonths(index);

    private static DateTime GetDay(int index) => new DateTime(2025, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddDays(index);

    /// <summary>
    /// GetStart must grow with the index, or the search for the latest season would not end.
    /// </summary>
    private sealed record Tournament(
        string Id,
        string Period,
        string DurationUnit,
        TimeSpan GroupTime,
        Func<int, DateTime> GetStart);
}
