using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <summary>What became of the matches.</summary>
public interface IGameResultsApi
{
    /// <summary>The functions that answer without an envelope.</summary>
    IDeprecated Deprecated();

    interface IDeprecated
    {
        IHttpRequest<FirebaseResponse> SendGameResult(SendGameResultForm form);
    }
}
