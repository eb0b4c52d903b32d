/*
 * Describes the requests that list the shop's items and buy one; buying answers with an empty
 * result.
 */
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http;

namespace Kestrova.Core.Cloud;

/// <summary>What is for sale.</summary>
public interface IShopApi
{
    IHttpRequest<GetShopItemsResponse> GetItems(GetShopDataForm form);

    IHttpRequest<EmptyFunctionResult> BuyItem(BuyShopItemForm form);
}
