/*
 * Describes the requests for the small games. Both wrap their form in the envelope and require the
 * player id in the body, unlike the leagues, which require the user id; Call adds the need for a
 * game token.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IMiniGamesApi" />
public sealed class MiniGamesApi(IHostProvider hostProvider) : CloudService(hostProvider), IMiniGamesApi
{
    public const string MiniGamesInfoEndpoint = "/miniGames-getInfo";
    public const string MiniGamesPlayEndpoint = "/miniGames-play";

    public IHttpRequest<GetMiniGamesInfoResponse> GetInfo(GetMiniGamesForm form) =>
        Call<GetMiniGamesInfoResponse>(MiniGamesInfoEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldPlayerId(true).Build();

    public IHttpRequest<PlayMiniGameResponse> Play(PlayMiniGameForm form) =>
        Call<PlayMiniGameResponse>(MiniGamesPlayEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldPlayerId(true).Build();
}
