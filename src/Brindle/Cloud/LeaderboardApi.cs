/*
 * Describes the request for the ranking, with an empty form, the game token that Call requires and
 * the user id in the body.
 */
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="ILeaderboardApi" />
public sealed class LeaderboardApi(IHostProvider hostProvider) : CloudService(hostProvider), ILeaderboardApi
{
    public const string Endpoint = "/top-get";

    public IHttpRequest<GetLeaderboardResponse> GetLeaderboard() =>
        Call<GetLeaderboardResponse>(Endpoint).SetReqiredBodyFieldUserId(true).Build();
}
