using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <summary>What belongs to a player, and the player's own account.</summary>
public interface IUsersApi
{
    /// <summary>The functions that answer without an envelope.</summary>
    IDeprecated Deprecated();

    IHttpRequest<GetUserInventoryResponse> GetInventory(GetUserDataForm form);

    IHttpRequest<GetUserStatsResponse> GetStats(GetUserDataForm form);

    IHttpRequest<EmptyFunctionResult> DeleteUser();

    interface IDeprecated
    {
        IHttpRequest<FirebaseResponse> UpdateUser(UpdateUserForm form);
    }
}
