using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The ranking of all players.</summary>
public interface ILeaderboardApi
{
    IHttpRequest<GetLeaderboardResponse> GetLeaderboard();
}
