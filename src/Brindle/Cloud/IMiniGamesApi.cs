/*
 * Describes the requests that read about the small games and play one, each with its own form.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The small games beside the table.</summary>
public interface IMiniGamesApi
{
    IHttpRequest<GetMiniGamesInfoResponse> GetInfo(GetMiniGamesForm form);

    IHttpRequest<PlayMiniGameResponse> Play(PlayMiniGameForm form);
}
