/*
 * Describes the requests for the player's league score and for a league result chosen by a form.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The leagues and their seasons.</summary>
public interface ILeaguesApi
{
    IHttpRequest<GetLeagueScoreResponse> GetScore();

    IHttpRequest<GetLeagueResultResponse> GetResult(GetLeagueResultForm form);
}
