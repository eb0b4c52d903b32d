/*
 * Succeeds only when a profile arrives and its own validity test passes; null fails.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>A player's profile.</summary>
public sealed class GetPlayerResponse : FirebaseFunctionResult<PlayerData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
