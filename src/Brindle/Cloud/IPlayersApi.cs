using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The players' profiles.</summary>
public interface IPlayersApi
{
    IHttpRequest<GetPlayerResponse> Get(GetPlayerDataForm form);

    /// <summary>Asks whether the player still sits at a game that goes on.</summary>
    IHttpRequest<GetRunningGameResponse> GetRunningGame();
}
