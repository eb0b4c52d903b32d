/*
 * Describes the tournament requests, which go through Call and so require the game token, and
 * which all require the user id in the body as well. The caller sends them.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IGroupedLeaderboardsApi" />
public sealed class GroupedLeaderboardsApi(IHostProvider hostProvider) : CloudService(hostProvider), IGroupedLeaderboardsApi
{
    public const string GetLeaderboardsEndpoint = "/gLeaderboards-getLeaderboards";
    public const string GetResultEndpoint = "/gLeaderboards-getResult";
    public const string AddInitialScoreEndpoint = "/gLeaderboards-addInitialScore";

    /// <summary>
    /// Joins by way of the endpoint that adds an initial score. No form is given, so Call puts in
    /// the empty body.
    /// </summary>
    public IHttpRequest<EmptyFunctionResult> RegisterUser() =>
        Call<EmptyFunctionResult>(AddInitialScoreEndpoint).SetReqiredBodyFieldUserId(true).Build();

    public IHttpRequest<GetGroupedLeaderboardsResponse> GetLeaderboards() =>
        Call<GetGroupedLeaderboardsResponse>(GetLeaderboardsEndpoint).SetReqiredBodyFieldUserId(true).Build();

    /// <summary>
    /// The form goes into the envelope, and the user id is required beside it.
    /// </summary>
    public IHttpRequest<GetGroupedLeaderboardResultResponse> GetResult(GetGroupedLeaderboardResultForm form) =>
        Call<GetGroupedLeaderboardResultResponse>(GetResultEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldUserId(true).Build();
}
