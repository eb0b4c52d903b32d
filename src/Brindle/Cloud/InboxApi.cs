/*
 * Describes the inbox requests. Both go through Call, which requires the game token, and neither
 * requires a user or player id in the body.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IInboxApi" />
public sealed class InboxApi(IHostProvider hostProvider) : CloudService(hostProvider), IInboxApi
{
    public const string GetMessagesEndpoint = "/inbox-getMessages";
    public const string MarkMessagesAsReadEndpoint = "/inbox-markMessagesAsRead";
    public const string DefaultMessagesType = "new";
    public const int DefaultMessagesLimit = 100;

    /// <summary>
    /// The type and the limit are fixed, so each request asks for messages of type "new" with a
    /// limit of 100.
    /// </summary>
    public IHttpRequest<GetMessagesResponse> GetMessages() =>
        Call<GetMessagesResponse>(GetMessagesEndpoint, FirebaseRequestBody.Create(new GetInboxForm(DefaultMessagesType, DefaultMessagesLimit))).Build();

    public IHttpRequest<EmptyFunctionResult> MarkMessagesAsRead(string[] ids) =>
        Call<EmptyFunctionResult>(MarkMessagesAsReadEndpoint, FirebaseRequestBody.Create(new ReadMessagesForm(ids))).Build();
}
