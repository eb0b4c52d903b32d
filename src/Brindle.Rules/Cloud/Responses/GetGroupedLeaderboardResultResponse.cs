using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The ranking in the player's group of a tournament.</summary>
public sealed class GetGroupedLeaderboardResultResponse : FirebaseFunctionResult<GroupedLeaderboardResultData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
