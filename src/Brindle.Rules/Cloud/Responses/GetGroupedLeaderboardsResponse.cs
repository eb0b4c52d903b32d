/*
 * Succeeds whenever a list arrives, even an empty one; only a missing result is a failure.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The tournaments that are on.</summary>
public sealed class GetGroupedLeaderboardsResponse : FirebaseFunctionResult<IReadOnlyList<GroupedLeaderboardData>>
{
    public override bool IsSuccess => Result is not null;
}
