/*
 * Shows the top 100 of the all-time competition, plus the asking player's surroundings when he
 * stands below them.
 */
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Competitions;

/// <summary>The best players of all time, and those around the one who asks.</summary>
internal static class Leaderboard
{
    private const int Top = 100;
    private const int EachSide = 5;

    public static GetLeaderboardResponse Get(Call call, FirebaseRequestForm form)
    {
        Rivals.Prepare(call);
        // The all-time competition has no leagues or separate groups, so one group with zeros
        // throughout holds everyone.
        var everybody = new Group(CompetitionsRules.Ever.Id, 0, 0, 0);
        return new()
        {
            Result = new()
            {
                BestPlayers = new()
                {
                    Top = Describe(Standings.Get(call, everybody, Top)),
                    Nearby = Standings.FindGroup(call, CompetitionsRules.Ever) is null ? [] : GetNeighbours(call, everybody),
                },
            },
        };
    }

    /// <summary>None for players at the top, who are shown there.</summary>
    private static List<LeaderboardPlayerData> GetNeighbours(Call call, Group everybody)
    {
        var position = Standings.GetOwn(call, everybody).Position;
        if (position <= Top)
            return [];

        // This is the number of places to skip, never under 100, so that the two lists do not
        // overlap. Position 200 skips 194 and takes 11, places 195 to 205. Position 103 skips 100
        // and takes 8, places 101 to 108.
        var first = Math.Max(Top, position - 1 - EachSide);
        return Describe(Standings.Get(call, everybody, position + EachSide - first, first));
    }

    private static List<LeaderboardPlayerData> Describe(List<Standing> standings) => standings.ConvertAll(standing => new LeaderboardPlayerData
    {
        Position = standing.Position,
        Score = standing.Score,
        UserId = standing.Player.UserId,
        Player = standing.Player.Preview,
    });
}
