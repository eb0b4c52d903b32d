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
        var league = group?.League ?? player.League;
        return new()
        {
            Result = new()
            {
                UserId = player.UserId,
                Player = player.Preview,
                Season = competition.SeasonAt(call.Time).Number,
                LeagueId = Text(league),
                LeagueDetails = Describe(call, league),
                GroupId = group is { } known ? Text(known.Number) : null,
                State = group is null ? Watching : TakingPart,
                Score = group is { } own ? Standings.GetOwn(call, own).Score : 0,
            },
        };
    }

    /// <summary>The group that the form names; where it names none, the player's own.</summary>
    public static GetLeagueResultResponse GetResult(Call call, GetLeagueResultForm form)
    {
        var competition = call.Rules.Competitions.League;
        var group = Read(form, competition) ?? Standings.FindGroup(call, competition);
        var league = group?.League ?? Players.Get(call, call.Player).League;
        return new()
        {
            Result = new()
            {
                Season = group?.Season ?? competition.SeasonAt(call.Time).Number,
                LeagueId = Text(league),
                GroupId = group is { } known ? Text(known.Number) : "",
                Type = TournamentClass.League,
                League = Describe(call, league),
                Results = group is { } shown ? Describe(call, shown) : [],
            },
        };
    }

    private static Group? Read(GetLeagueResultForm form, Competition competition) =>
        int.TryParse(form.LeagueId, CultureInfo.InvariantCulture, out var league) && int.TryParse(form.GroupId, CultureInfo.InvariantCulture, out var number)
            ? new(competition.Id, form.Season, league, number)
            : null;

    private static List<LeaguePlayerResultData> Describe(Call call, Group group)
    {
        var standings = Standings.Get(call, group, call.Rules.Competitions.League.GroupSize);
        return standings.ConvertAll(standing => new LeaguePlayerResultData
        {
            Position = standing.Position,
            Score = standing.Score,
            UserId = standing.Player.UserId,
            Player = standing.Player.Preview,
            Zone = FindZone(call.Rules.Competitions, group.League, standing.Position, standings.Count),
        });
    }

    private static string FindZone(CompetitionsRules rules, int league, int position, int players)
    {
        if (position <= rules.Rising && league < rules.Leagues - 1)
            return LeagueZoneId.Up;

        return position > players - rules.Falling && league > 0 ? LeagueZoneId.Down : LeagueZoneId.Safe;
    }

    private static LeagueDetailsData Describe(Call call, int league)
    {
        var competition = call.Rules.Competitions.League;
        var season = competition.SeasonAt(call.Time);
        return new()
        {
            Name = competition.Name,
            Index = league,
            Season = season.Number,
            State = "running",
            CreatedAt = season.Start.ToUnixTimeSeconds(),
            StartedAt = season.Start.ToUnixTimeSeconds(),
            StopAt = season.End.ToUnixTimeSeconds(),
            Duration = (int)(season.End - season.Start).TotalSeconds,
            GroupSize = competition.GroupSize,
            Awards = competition.Awards,
        };
    }

    private static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
}
