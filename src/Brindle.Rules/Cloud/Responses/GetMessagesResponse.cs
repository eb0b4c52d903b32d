/*
 * Succeeds only when the messages arrive and their own validity test passes; null fails.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>The player's messages.</summary>
public sealed class GetMessagesResponse : FirebaseFunctionResult<MessagesData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
