/*
 * Describes the wallet requests; spending answers with the same type as reading the wallet.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>The player's money.</summary>
public interface IWalletsApi
{
    IHttpRequest<GetWalletResponse> Get();

    IHttpRequest<GetWalletResponse> SpendMoney(SpendMoneyForm form);
}
