/*
 * Answers the calls about tournaments: joining, listing them and showing a table. The list hands
 * out ids made of a tournament's id and a season number, and the call for a table takes such an id
 * apart again. Groups, scores and places come from Standings, which brings the rivals' scores up
 * to date before it reads a table or a place.
 */
using System.Globalization;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>The tournaments of the day, the week, the month and the league.</summary>
internal static class Tournaments
{
    private const int LongestList = 100;

    /// <summary>
    /// The form is not read: the player enters every competition of the present season at once, and
    /// calling again keeps the groups he has.
    /// </summary>
    public static EmptyFunctionResult Join(Call call, FirebaseRequestForm form)
    {
        Standings.Join(call);
        return new() { Result = FirebaseResponse.SuccessResponse };
    }

    /// <summary>
    /// Listing enters nobody; a player without a group gets position and score 0.
    /// </summary>
    public static GetGroupedLeaderboardsResponse GetAll(Call call, FirebaseRequestForm form) =>
        new() { Result = [.. call.Rules.Competitions.Tournaments.Select(tournament => Describe(call, tournament))] };

    public static GetGroupedLeaderboardResultResponse GetResult(Call call, GetGroupedLeaderboardResultForm form)
    {
        // The id must split into exactly two parts at the hyphen, so a tournament's own id cannot
        // contain one.
        var (tournament, season) = Find(call, form.LeaderboardId) ?? throw Refusal.Unknown("tournament");
        // In the present season an outsider sees the newest group, which is opened if there is
        // none. For a past season nothing is opened: who took no part is shown group 0 of league
        // 0, whose table may be empty.
        var group = season == tournament.SeasonAt(call.Time).Number
            ? Standings.FindGroupToWatch(call, tournament)
            : Standings.FindGroup(call, tournament, season) ?? new Group(tournament.Id, season, 0, 0);
        // A limit of 0 or less still gives one row, and 500 gives 100.
        return new()
        {
            Result = new()
            {
                Players = Standings.Get(call, group, Math.Clamp(form.Limit, 1, LongestList)).ConvertAll(standing => new GroupedLeaderboardPlayerData
                {
                    PlayerId = standing.Player.Id,
                    UserId = standing.Player.UserId,
                    DisplayName = standing.Player.Name,
                    Avatar = standing.Player.Avatar,
                    Location = standing.Player.Country,
                    CreatedAt = standing.Player.CreatedAt,
                    Position = standing.Position,
                    Score = standing.Score,
                    GroupId = group.Number.ToString(CultureInfo.InvariantCulture),
                }),
            },
        };
    }

    private static GroupedLeaderboardData Describe(Call call, Competition tournament)
    {
        var season = tournament.SeasonAt(call.Time);
        var group = Standings.FindGroup(call, tournament);
        // The rivals catch up before the place is counted, so this call can write scores.
        var (position, score) = group is { } own ? Standings.GetOwn(call, own) : default;
        return new()
        {
            Id = $"{tournament.Id}-{season.Number}",
            Name = call.Say(tournament.Id),
            TourneyClass = tournament.Class,
            TargetEntity = "score",
            Duration = (int)(season.End - season.Start).TotalSeconds,
            StartedAt = season.Start.ToUnixTimeSeconds(),
            FinishedAt = season.End.ToUnixTimeSeconds(),
            LastUpdate = call.Now,
            GroupSize = tournament.GroupSize,
            Awards = Medals.Name(call, tournament.Prizes),
            IsPlayerParticipating = group is not null,
            Position = position,
            Score = score,
        };
    }

    /// <summary>Reads the id that <see cref="Describe"/> gave, also when that season is over.</summary>
    private static (Competition Tournament, int Season)? Find(Call call, string? id) =>
        id?.Split('-') is [var name, var number]
        && call.Rules.Competitions.Tournaments.FirstOrDefault(tournament => tournament.Id == name) is { } tournament
        && int.TryParse(number, CultureInfo.InvariantCulture, out var season)
        && tournament.HasBegun(season, call.Time)
            ? (tournament, season)
            : null;
}
