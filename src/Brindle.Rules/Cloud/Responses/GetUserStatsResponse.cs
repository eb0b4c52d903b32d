/*
 * Succeeds when the result has a list of totals, even an empty one.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>A player's totals.</summary>
public sealed class GetUserStatsResponse : FirebaseFunctionResult<UserStatsData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
