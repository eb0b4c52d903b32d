/*
 * Succeeds only when a leaderboard arrives and its own validity test passes; null fails.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The leaderboard of all players.</summary>
public sealed class GetLeaderboardResponse : FirebaseFunctionResult<LeaderboardData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
