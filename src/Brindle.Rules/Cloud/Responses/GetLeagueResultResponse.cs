using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The ranking of a league's group.</summary>
public sealed class GetLeagueResultResponse : FirebaseFunctionResult<LeagueResultData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
