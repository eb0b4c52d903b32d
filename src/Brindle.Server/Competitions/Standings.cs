using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>Who has how many points in which competition. The first to reach a score stands above the others who have it.</summary>
internal static class Standings
{
    /// <summary>Tables of seasons before these are forgotten.</summary>
    private const int SeasonsToRemember = 3;

    /// <summary>Adds points in everything that the player takes part in; he joins what he has not joined yet.</summary>
    public static void Score(Call call, int points)
    {
        Join(call);
        if (points == 0)
            return;

        foreach (var competition in call.Rules.Competitions.All)
        {
            call.Tables.Change(
                "UPDATE entries SET score = score + ?, scored_at = ? WHERE competition = ? AND season = ? AND player = ?",
                points,
                call.Now,
                competition.Id,
                competition.SeasonAt(call.Time).Number,
                call.Player);
        }
    }

    /// <summary>Enters the player in all competitions of today.</summary>
    public static void Join(Call call)
    {
        Rivals.Prepare(call);
        foreach (var competition in call.Rules.Competitions.All)
        {
            if (FindGroup(call, competition) is { } own)
            {
                Reopen(call, competition, own);
                continue;
            }

            var group = FindRoom(call, competition);
            call.Tables.Change(
                "INSERT INTO entries (competition, season, player, league, group_number, score, scored_at, ends_at) VALUES (?, ?, ?, ?, ?, 0, ?, ?)",
                group.Competition,
                group.Season,
                call.Player,
                group.League,
                group.Number,
                call.Now,
                FindEnd(competition, group));
        }
    }

    /// <summary>The present season may have been ended while the server's date was wrong. It ends again when its time has come.</summary>
    private static void Reopen(Call call, Competition competition, Group group) => call.Tables.Change(
        "UPDATE entries SET ends_at = ? WHERE competition = ? AND season = ? AND player = ? AND ends_at IS NULL",
        FindEnd(competition, group),
        group.Competition,
        group.Season,
        call.Player);

    private static long? FindEnd(Competition competition, Group group) =>
        competition.HasGroups ? competition.SeasonOf(group.Season).End.ToUnixTimeSeconds() : null;

    /// <summary>The player's group today; none where he does not take part.</summary>
    public static Group? FindGroup(Call call, Competition competition) =>
        FindGroup(call, competition, competition.SeasonAt(call.Time).Number);

    public static Group? FindGroup(Call call, Competition competition, int season) => call.Tables.First<Group?>(
        row => new Group(competition.Id, season, row.GetInt("league"), row.GetInt("group_number")),
        "SELECT league, group_number FROM entries WHERE competition = ? AND season = ? AND player = ?",
        competition.Id,
        season,
        call.Player);

    public static List<Standing> Get(Call call, Group group, int count, int from = 0)
    {
        Rivals.CatchUp(call, group);
        var position = from;
        return call.Tables.All(
            row => new Standing(++position, row.GetInt("score"), row.GetLong("scored_at"), PublicPlayer.Read(row)),
            """
            SELECT entries.score, entries.scored_at, players.* FROM entries JOIN players ON players.id = entries.player
            WHERE competition = ? AND season = ? AND entries.league = ? AND group_number = ?
            ORDER BY score DESC, scored_at, player LIMIT ? OFFSET ?
            """,
            group.Competition,
            group.Season,
            group.League,
            group.Number,
            count,
            from);
    }

    /// <summary>The asking player's own place in a group that he belongs to.</summary>
    public static (int Position, int Score) GetOwn(Call call, Group group)
    {
        Rivals.CatchUp(call, group);
        return call.Tables.First(
            row => (row.GetInt("position"), row.GetInt("score")),
            """
            SELECT me.score, (
                SELECT COUNT(*) + 1 FROM entries AS other
                WHERE other.competition = me.competition AND other.season = me.season AND other.league = me.league
                    AND other.group_number = me.group_number AND other.score >= me.score
                    AND (other.score > me.score OR (other.scored_at, other.player) < (me.scored_at, me.player))) AS position
            FROM entries AS me WHERE competition = ? AND season = ? AND player = ?
            """,
            group.Competition,
            group.Season,
            call.Player);
    }

    /// <summary>The player's group today. Who does not take part looks on at others of his league.</summary>
    public static Group FindGroupToWatch(Call call, Competition competition)
    {
        if (FindGroup(call, competition) is { } own)
            return own;

        Rivals.Prepare(call);
        return GetNewestGroup(call, competition);
    }

    /// <summary>A place in the newest group, or in one that begins with rivals alone. A real player always finds room.</summary>
    private static Group FindRoom(Call call, Competition competition)
    {
        var group = GetNewestGroup(call, competition);
        if (!competition.HasGroups)
            return group;

        var (all, rivals) = CountSeats(call, group);
        if (all < competition.GroupSize)
            return group;

        if (rivals == 0)
            return Open(call, competition, group with { Number = group.Number + 1 });

        Rivals.MakeRoom(call, group);
        return group;
    }

    private static Group GetNewestGroup(Call call, Competition competition)
    {
        var season = competition.SeasonAt(call.Time).Number;
        var first = new Group(competition.Id, season, competition.WithinLeague ? Players.Get(call, call.Player).League : 0, 0);
        if (!competition.HasGroups)
            return first;

        return call.Tables.First<Group?>(
            row => first with { Number = row.GetInt("group_number") },
            "SELECT group_number FROM entries WHERE competition = ? AND season = ? AND league = ? ORDER BY group_number DESC LIMIT 1",
            first.Competition,
            first.Season,
            first.League) ?? Open(call, competition, first);
    }

    private static Group Open(Call call, Competition competition, Group group)
    {
        ForgetLongPast(call, group);
        Rivals.Fill(call, competition, group);
        return group;
    }

    /// <remarks>
    /// Seasons are counted as they are found here: by a date that is wrong for a moment, the present one would be long past. A group
    /// of which one player has not come back yet still has to give him his prize.
    /// </remarks>
    private static void ForgetLongPast(Call call, Group group)
    {
        var oldest = (long)int.MaxValue;
        for (var season = 0; season < SeasonsToRemember; season++)
            oldest = call.Tables.Number("SELECT max(season) AS value FROM entries WHERE competition = ? AND season < ?", group.Competition, oldest);

        call.Tables.Change(
            """
            DELETE FROM entries WHERE competition = ? AND season < ? AND NOT EXISTS (
                SELECT 1 FROM entries AS open
                WHERE open.competition = entries.competition AND open.season = entries.season AND open.league = entries.league
                    AND open.group_number = entries.group_number AND open.ends_at IS NOT NULL)
            """,
            group.Competition,
            oldest);
    }

    private static (int All, int Rivals) CountSeats(Call call, Group group) => call.Tables.First(
        row => (row.GetInt("seats"), row.GetInt("rivals")),
        """
        SELECT COUNT(*) AS seats, COUNT(*) - COUNT(device) AS rivals FROM entries JOIN players ON players.id = player
        WHERE competition = ? AND season = ? AND entries.league = ? AND group_number = ?
        """,
        group.Competition,
        group.Season,
        group.League,
        group.Number);
}
