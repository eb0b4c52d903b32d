/*
 * Describes the requests that read the player's messages and mark those with the given ids as
 * read.
 */
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The player's messages.</summary>
public interface IInboxApi
{
    IHttpRequest<GetMessagesResponse> GetMessages();

    IHttpRequest<EmptyFunctionResult> MarkMessagesAsRead(string[] ids);
}
