/*
 * Answers how the player's league season stands and how a group in it is placed. Both answers rest
 * on a Group, which Standings finds for the player or which the form names, and on the season's
 * dates from the competition. FindStep alone decides who climbs or falls; the results show its
 * verdict as a zone.
 */
using System.Globalization;
using Kestrova.Brindle.Server.Accounts;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>The player's league, and how its season stands.</summary>
internal static class Leagues
{
    /// <summary>Clients look for "involved." to tell whether the player takes part.</summary>
    private const string TakingPart = "involved.playing";
    private const string Watching = "watching";

    public static GetLeagueScoreResponse GetScore(Call call, FirebaseRequestForm form)
    {
        var player = Players.Get(call, call.Player);
        var competition = call.Rules.Competitions.League;
        var group = Standings.FindGroup(call, competition);
        // The group's league wins over the one in the player's row, as the group is where the
        // score counts. Without a group the player is only watching, with a score of 0.
        var league = group?.League ?? player.League;
        return new()
        {
            Result = new()
            {
                UserId = player.UserId,
                Player = player.Preview,
                Season = competition.SeasonAt(call.Time).Number,
                LeagueId = Text(league),
                LeagueDetails = Describe(call, league, competition.SeasonAt(call.Time)),
                GroupId = group is { } known ? Text(known.Number) : null,
                State = group is null ? Watching : TakingPart,
                Score = group is { } own ? Standings.GetOwn(call, own).Score : 0,
            },
        };
    }

    /// <summary>The group that the form names; where it names none, the one that the player belongs to or may watch.</summary>
    public static GetLeagueResultResponse GetResult(Call call, GetLeagueResultForm form)
    {
        var competition = call.Rules.Competitions.League;
        // A form that names no valid group is not refused; it falls back to a group the player may
        // watch.
        var group = Read(call, form, competition) ?? Standings.FindGroupToWatch(call, competition);
        return new()
        {
            Result = new()
            {
                Season = group.Season,
                LeagueId = Text(group.League),
                GroupId = Text(group.Number),
                Type = TournamentClass.League,
                League = Describe(call, group.League, competition.SeasonOf(group.Season)),
                Results = Describe(call, group),
            },
        };
    }

    /// <summary>1 for a place that leads into the next league, -1 for one that leads into the league below. Nobody rises without a point.</summary>
    public static int FindStep(CompetitionsRules rules, int league, Standing standing, int players)
    {
        // Rising is tested first, which matters where the zones overlap. With 5 rising, 5 falling
        // and 8 players, place 4 rises if it has points; without any it falls, as 4 > 8 - 5. In
        // the highest league, whose index is Leagues - 1, such a place stays.
        if (standing.Position <= rules.Rising && standing.Score > 0)
            return league < rules.Leagues - 1 ? 1 : 0;

        // With 20 players and 5 falling, places 16 to 20 go down. League 0 has none below it, so
        // there they stay.
        return standing.Position > players - rules.Falling && league > 0 ? -1 : 0;
    }

    /// <summary>
    /// The season must have begun and both ids must be whole numbers; otherwise the result is null
    /// and GetResult picks the group itself.
    /// </summary>
    private static Group? Read(Call call, GetLeagueResultForm form, Competition competition) =>
        competition.HasBegun(form.Season, call.Time)
        && int.TryParse(form.LeagueId, CultureInfo.InvariantCulture, out var league)
        && int.TryParse(form.GroupId, CultureInfo.InvariantCulture, out var number)
            ? new(competition.Id, form.Season, league, number)
            : null;

    private static List<LeaguePlayerResultData> Describe(Call call, Group group)
    {
        // Asks for as many as a group can hold, so that standings.Count is the true number of
        // players. FindStep counts the falling places from that end, and a shorter list would
        // shift them.
        var standings = Standings.Get(call, group, call.Rules.Competitions.League.GroupSize);
        return standings.ConvertAll(standing => new LeaguePlayerResultData
        {
            Position = standing.Position,
            Score = standing.Score,
            UserId = standing.Player.UserId,
            Player = standing.Player.Preview,
            Zone = FindStep(call.Rules.Competitions, group.League, standing, standings.Count) switch
            {
                > 0 => LeagueZoneId.Up,
                < 0 => LeagueZoneId.Down,
                _ => LeagueZoneId.Safe,
            },
        });
    }

    private static LeagueDetailsData Describe(Call call, int league, Season season)
    {
        var competition = call.Rules.Competitions.League;
        // A season counts as over from the very second of its end.
        return new()
        {
            Name = call.Say(competition.Id),
            Index = league,
            Season = season.Number,
            State = season.End > call.Time ? "running" : "over",
            CreatedAt = season.Start.ToUnixTimeSeconds(),
            StartedAt = season.Start.ToUnixTimeSeconds(),
            StopAt = season.End.ToUnixTimeSeconds(),
            Duration = (int)(season.End - season.Start).TotalSeconds,
            GroupSize = competition.GroupSize,
            Awards = Medals.Name(call, competition.Prizes),
        };
    }

    /// <summary>
    /// The same culture as in Read, so an id sent out here can be parsed when a client sends it
    /// back.
    /// </summary>
    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
