/*
 * Succeeds when the result has an inventory list, even an empty one.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>What a player owns.</summary>
public sealed class GetUserInventoryResponse : FirebaseFunctionResult<UserInventoryData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
