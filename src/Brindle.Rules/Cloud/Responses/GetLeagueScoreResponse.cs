using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>Where the player stands in the leagues.</summary>
public sealed class GetLeagueScoreResponse : FirebaseFunctionResult<LeagueScoreData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
