using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>What the player won.</summary>
public sealed class PlayMiniGameResponse : FirebaseFunctionResult<MoneyData>
{
    public override bool IsSuccess => Result is not null;
}
