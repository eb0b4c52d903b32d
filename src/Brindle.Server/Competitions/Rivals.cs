using System.Globalization;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Economy;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>
/// Simulated players, who fill the tables for as long as there are not enough real ones. As many live in each league as one table
/// holds. They climb and fall as everybody does, but always in pairs, so that no league runs empty.
/// </summary>
internal static class Rivals
{
    private const string IdPrefix = "rival-";

    /// <summary>So many of a league change places with as many of the next when a season ends.</summary>
    private const int Climbers = 3;

    /// <summary>They have played for a while when the first player comes.</summary>
    private static readonly TimeSpan s_past = TimeSpan.FromDays(30);

    /// <summary>Lets them move in, or to the leagues that they have earned since.</summary>
    public static void Prepare(Call call)
    {
        // After a repair some may be missing.
        if (call.Tables.Number("SELECT count(*) AS value FROM players WHERE device IS NULL") < Count(call))
            MoveIn(call);

        var season = call.Rules.Competitions.League.SeasonAt(call.Time);
        var moved = call.Tables.Number("SELECT updated_at AS value FROM players WHERE id = ?", Id(0));
        if (moved < season.Start.ToUnixTimeSeconds())
            Move(call, call.Rules.Competitions.League.SeasonAt(DateTimeOffset.FromUnixTimeSeconds(moved)).Number, season.Number);
    }

    /// <summary>Seats them in a new group, but for one place.</summary>
    public static void Fill(Call call, Competition competition, Group group)
    {
        call.Tables.Change(
            """
            INSERT INTO entries (competition, season, player, league, group_number, score, scored_at)
            SELECT ?1, ?2, id, ?3, ?4, 0, ?5 FROM players
            WHERE device IS NULL AND id NOT IN (SELECT player FROM entries WHERE competition = ?1 AND season = ?2)
            ORDER BY ?6 AND league != ?3, random() LIMIT ?7
            """,
            group.Competition,
            group.Season,
            group.League,
            group.Number,
            competition.SeasonOf(group.Season).Start.ToUnixTimeSeconds(),
            competition.WithinLeague,
            competition.GroupSize - 1);
    }

    /// <summary>The last of them gives his place to a real player.</summary>
    public static void MakeRoom(Call call, Group group) => call.Tables.Change(
        """
        DELETE FROM entries WHERE competition = ?1 AND season = ?2 AND player = (
            SELECT player FROM entries JOIN players ON players.id = player
            WHERE competition = ?1 AND season = ?2 AND entries.league = ?3 AND group_number = ?4 AND device IS NULL
            ORDER BY score, scored_at DESC LIMIT 1)
        """,
        group.Competition,
        group.Season,
        group.League,
        group.Number);

    /// <summary>Counts what they have played since somebody last looked at the group.</summary>
    /// <remarks>Where that was at a later time than now, the date was wrong then or is now, and all is counted anew.</remarks>
    public static void CatchUp(Call call, Group group)
    {
        if (call.Rules.Competitions.Find(group.Competition) is not { } competition)
            return;

        var season = competition.SeasonOf(group.Season);
        var until = Math.Min(call.Now, season.End.ToUnixTimeSeconds() - 1);
        var seated = call.Tables.All(
            row => (Id: row.GetString("player")!, Score: row.GetInt("score"), ScoredAt: row.GetLong("scored_at"), CreatedAt: row.GetLong("created_at")),
            """
            SELECT player, score, scored_at, created_at FROM entries JOIN players ON players.id = player
            WHERE competition = ? AND season = ? AND entries.league = ? AND group_number = ? AND player GLOB ?
            """,
            group.Competition,
            group.Season,
            group.League,
            group.Number,
            IdPrefix + '*');
        foreach (var (id, score, scoredAt, createdAt) in seated)
        {
            var start = competition.HasGroups ? season.Start.ToUnixTimeSeconds() : createdAt;
            var (points, last) = scoredAt <= until ? (score, scoredAt) : (0, start);
            foreach (var game in Read(call, Number(id), last, until).Where(game => game.Score > 0))
                (points, last) = (points + game.Score, Math.Max(last, game.EndedAt));

            if (last != scoredAt)
            {
                call.Tables.Change(
                    "UPDATE entries SET score = ?, scored_at = ? WHERE competition = ? AND season = ? AND player = ?",
                    points,
                    last,
                    group.Competition,
                    group.Season,
                    id);
            }
        }
    }

    /// <summary>All that a rival has played since he is here.</summary>
    public static IEnumerable<RivalGame> GetGames(Call call, PublicPlayer rival) => Read(call, Number(rival.Id), rival.CreatedAt, call.Now);

    private static void MoveIn(Call call)
    {
        var born = (call.Time - s_past).ToUnixTimeSeconds();
        var people = call.Rules.Rivals.Names.SelectMany(country => country.Value.Select(name => (Name: name, Country: country.Key))).ToArray();
        var present = call.Tables
            .All(row => (Id: row.GetString("id")!, League: row.GetInt("league")), "SELECT id, league FROM players WHERE device IS NULL")
            .ToDictionary(static rival => rival.Id, static rival => rival.League);
        var free = new Queue<int>(Enumerable.Range(0, call.Rules.Competitions.Leagues).SelectMany(
            league => Enumerable.Repeat(league, call.Rules.Competitions.League.GroupSize - present.Values.Count(other => other == league))));
        foreach (var number in Enumerable.Range(0, Count(call)).Where(number => !present.ContainsKey(Id(number))))
        {
            // Neighbours in a table come from different countries: the step has no common divisor with the number of people.
            var (name, country) = people[number * 7919 % people.Length];
            call.Tables.Change(
                """
                INSERT INTO players (id, user_id, name, avatar, country, league, created_at, updated_at) VALUES (?1, 'user-' || ?1, ?2, ?3, ?4, ?5, ?6, ?7)
                """,
                Id(number),
                name,
                call.Rules.Rivals.Avatars[number * 7 % call.Rules.Rivals.Avatars.Count],
                country,
                free.Dequeue(),
                born,
                call.Now);
            call.Tables.Change(
                "INSERT INTO entries (competition, season, player, league, group_number, score, scored_at) VALUES (?, 0, ?, 0, 0, 0, ?)",
                CompetitionsRules.Ever.Id,
                Id(number),
                born);
            foreach (var style in call.Rules.Shop.Styles.Where(style => style.IsFree))
                Belongings.Add(call, Id(number), style.ItemId);
        }
    }

    /// <summary>Ends the seasons from the first one up to, and without, the last.</summary>
    private static void Move(Call call, int first, int last)
    {
        var leagues = call.Tables
            .All(row => (Number: Number(row.GetString("id")!), League: row.GetInt("league")), "SELECT id, league FROM players WHERE device IS NULL")
            .GroupBy(rival => rival.League, rival => rival.Number)
            .OrderBy(league => league.Key)
            .Select(league => league.ToList())
            .ToList();
        for (var number = first; number < last; number++)
        {
            var season = call.Rules.Competitions.League.SeasonOf(number);
            var points = leagues.SelectMany(league => league).ToDictionary(
                rival => rival, rival => Read(call, rival, season.Start.ToUnixTimeSeconds(), season.End.ToUnixTimeSeconds() - 1).Sum(game => game.Score));
            leagues.ForEach(league => league.Sort((one, other) => points[other].CompareTo(points[one])));
            for (var league = leagues.Count - 1; league > 0; league--)
                Swap(leagues[league - 1], leagues[league]);
        }

        for (var league = 0; league < leagues.Count; league++)
        {
            foreach (var rival in leagues[league])
                call.Tables.Change("UPDATE players SET league = ?, updated_at = ? WHERE id = ?", league, call.Now, Id(rival));
        }
    }

    private static void Swap(List<int> lower, List<int> upper)
    {
        for (var place = 0; place < Climbers; place++)
            (lower[place], upper[^(place + 1)]) = (upper[^(place + 1)], lower[place]);
    }

    private static IEnumerable<RivalGame> Read(Call call, int rival, long after, long until) =>
        RivalDiary.Read(call.Rules.Rivals, rival, (double)rival / Count(call), after, until);

    private static int Count(Call call) => call.Rules.Competitions.Leagues * call.Rules.Competitions.League.GroupSize;

    private static string Id(int number) => string.Create(CultureInfo.InvariantCulture, $"{IdPrefix}{number:000}");

    private static int Number(string id) => int.Parse(id.AsSpan(IdPrefix.Length), CultureInfo.InvariantCulture);
}
