/*
 * Describes the league requests, both with the game token from Call and the user id in the body.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="ILeaguesApi" />
public sealed class LeaguesApi(IHostProvider hostProvider) : CloudService(hostProvider), ILeaguesApi
{
    public const string GetLeaguesScoreEndpoint = "/leagues-getScore";
    public const string GetLeaguesResultEndpoint = "/leagues-getResult";

    /// <summary>
    /// Needs no form: Call puts in the empty body, and the player is told by the token and the user
    /// id.
    /// </summary>
    public IHttpRequest<GetLeagueScoreResponse> GetScore() =>
        Call<GetLeagueScoreResponse>(GetLeaguesScoreEndpoint).SetReqiredBodyFieldUserId(true).Build();

    public IHttpRequest<GetLeagueResultResponse> GetResult(GetLeagueResultForm form) =>
        Call<GetLeagueResultResponse>(GetLeaguesResultEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldUserId(true).Build();
}
