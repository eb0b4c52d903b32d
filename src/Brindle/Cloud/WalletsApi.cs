/*
 * Describes the wallet requests. Both go through Call, so the game token is required, while no
 * user or player id is.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IWalletsApi" />
public sealed class WalletsApi(IHostProvider hostProvider) : CloudService(hostProvider), IWalletsApi
{
    public const string GetWalletEndpoint = "/wallets-get";
    public const string SpendCurrencyEndpoint = "/wallets-spendMoney";

    public IHttpRequest<GetWalletResponse> Get() =>
        Call<GetWalletResponse>(GetWalletEndpoint).Build();

    /// <summary>
    /// Answers with a wallet as Get does, so the caller needs no second request to read it.
    /// </summary>
    public IHttpRequest<GetWalletResponse> SpendMoney(SpendMoneyForm form) =>
        Call<GetWalletResponse>(SpendCurrencyEndpoint, FirebaseRequestBody.Create(form)).Build();
}
