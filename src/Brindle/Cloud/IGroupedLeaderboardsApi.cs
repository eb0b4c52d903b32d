/*
 * Describes the requests for joining the tournaments, reading their leaderboards and reading a
 * result; nothing is sent until the caller executes what it gets.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The tournaments, whose players are ranked in groups.</summary>
public interface IGroupedLeaderboardsApi
{
    IHttpRequest<EmptyFunctionResult> RegisterUser();

    IHttpRequest<GetGroupedLeaderboardsResponse> GetLeaderboards();

    IHttpRequest<GetGroupedLeaderboardResultResponse> GetResult(GetGroupedLeaderboardResultForm form);
}
