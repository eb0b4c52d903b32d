/*
 * Describes the shop requests, both with a form in the envelope and a required game token.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud;

/// <inheritdoc cref="IShopApi" />
public sealed class ShopApi(IHostProvider hostProvider) : CloudService(hostProvider), IShopApi
{
    public const string GetItemsEndpoint = "/shop-getItems";
    public const string BuyItemEndpoint = "/shop-buyItem";

    /// <summary>
    /// Requires the player id as a parameter, whereas BuyItem requires it in the body.
    /// </summary>
    public IHttpRequest<GetShopItemsResponse> GetItems(GetShopDataForm form) =>
        Call<GetShopItemsResponse>(GetItemsEndpoint, FirebaseRequestBody.Create(form)).SetReqiredParamPlayerId(true).Build();

    /// <summary>
    /// A purchase requires both the user id and the player id in the body.
    /// </summary>
    public IHttpRequest<EmptyFunctionResult> BuyItem(BuyShopItemForm form) =>
        Call<EmptyFunctionResult>(BuyItemEndpoint, FirebaseRequestBody.Create(form)).SetReqiredBodyFieldUserId(true).SetReqiredBodyFieldPlayerId(true).Build();
}
