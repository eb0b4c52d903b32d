using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The mini-games that were asked for.</summary>
public sealed class GetMiniGamesInfoResponse : FirebaseFunctionResult<IReadOnlyList<MiniGameData>>
{
    public override bool IsSuccess => Result is not null;
}
