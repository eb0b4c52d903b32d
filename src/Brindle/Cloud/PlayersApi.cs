/*
 * Describes the requests for a profile and for a game that still goes on; both require the game
 * token through Call.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IPlayersApi" />
public sealed class PlayersApi(IHostProvider hostProvider) : CloudService(hostProvider), IPlayersApi
{
    public const string GetPlayerEndpoint = "/players-get";
    public const string GetRunningGameEndpoint = "/players-getRunningGame";

    /// <summary>
    /// The player id is required only when the form does not say that the player is already known:
    /// a flag of true passes false here.
    /// </summary>
    public IHttpRequest<GetPlayerResponse> Get(GetPlayerDataForm form) =>
        Call<GetPlayerResponse>(GetPlayerEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldPlayerId(!form.IsRequestedAlreadyKnownPlayer).Build();

    public IHttpRequest<GetRunningGameResponse> GetRunningGame() => Call<GetRunningGameResponse>(GetRunningGameEndpoint).Build();
}
