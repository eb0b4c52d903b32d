/*
 * Describes the request that reports a game's result. Post sends the form itself as the body,
 * without the envelope of Call, so the game token has to be required here by hand.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IGameResultsApi" />
public sealed class GameResultsApi(IHostProvider hostProvider) : CloudService(hostProvider), IGameResultsApi, IGameResultsApi.IDeprecated
{
    public const string ResultEndpoint = "/sendGameResult";

    public IGameResultsApi.IDeprecated Deprecated() => this;

    public IHttpRequest<FirebaseResponse> SendGameResult(SendGameResultForm form) =>
        Post<FirebaseResponse>(ResultEndpoint, form).SetRequiredGameToken(true).SetReqiredBodyFieldUserId(true).Build();
}
