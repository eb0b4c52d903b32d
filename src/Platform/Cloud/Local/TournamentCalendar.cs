namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// The service's own hand in tournaments: it announces a season, starts it and ends it, all by the clock.
/// What was written as the service goes before what the calendar says.
/// </summary>
internal static class TournamentCalendar
{
    private const string Tournaments = "nimbal_tournaments";
    private const string Seasons = "nimbal_tournaments_seasons";
    private const int RememberedSeasons = 24;

    private static readonly Tournament[] s_tournaments =
    [
        new("monthly_classic", "once_in_a_month", "week", 4, TimeSpan.FromDays(7), GetMonth, TimeSpan.FromDays(28)),
        new("sandbox", "once_in_a_day", "hour", 23, TimeSpan.FromHours(1), GetDay, TimeSpan.FromHours(23)),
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
        ["season_duration"] = (long)tournament.Duration,
        ["season_announce_time"] = 1L,
        ["season_group_time_offset"] = (long)tournament.GroupTime.TotalSeconds,
    });

    /// <summary>The next season is announced as soon as the present one is over.</summary>
    private static IEnumerable<CloudDocument> CreateSeasons(Tournament tournament, DateTime now)
    {
        var last = 0;
        while (GetAnnouncement(tournament, last + 1) <= now)
            last++;
        for (var index = Math.Max(0, last - RememberedSeasons); index <= last; index++)
            yield return CreateSeason(tournament, index, now);
    }

    private static CloudDocument CreateSeason(Tournament tournament, int index, DateTime now)
    {
        var start = tournament.GetStart(index);
        var end = start + tournament.Length;
        var id = $"{tournament.Id}_{start:yyyyMMdd}";
        return new(id, new CloudFields
        {
            ["id"] = id,
            ["index"] = (long)index,
            ["tournament_id"] = tournament.Id,
            ["state"] = now < start ? "announced" : now < end ? "running" : "completed",
            ["group_time_offset"] = (long)tournament.GroupTime.TotalSeconds,
            ["announce_date"] = GetAnnouncement(tournament, index),
            ["start_date"] = start,
            ["end_date"] = end,
        });
    }

    private static DateTime GetAnnouncement(Tournament tournament, int index) => tournament.GetStart(index - 1) + tournament.Length;

    private static DateTime GetMonth(int index) => new DateTime(2025, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddMonths(index);

    private static DateTime GetDay(int index) => new DateTime(2025, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddDays(index);

    private sealed record Tournament(
        string Id,
        string Period,
        string DurationUnit,
        int Duration,
        TimeSpan GroupTime,
        Func<int, DateTime> GetStart,
        TimeSpan Length);
}
