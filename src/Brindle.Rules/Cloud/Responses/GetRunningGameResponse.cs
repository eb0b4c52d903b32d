using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The game that waits for the player; none where he has nothing to come back to.</summary>
public sealed class GetRunningGameResponse : FirebaseFunctionResult<RunningGameData>
{
    public override bool IsSuccess => true;
}
