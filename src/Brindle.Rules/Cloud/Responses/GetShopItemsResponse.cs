/*
 * Succeeds when the page has a list of offers, even an empty one.
 */
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Responses;

/// <summary>A page of the shop.</summary>
public sealed class GetShopItemsResponse : FirebaseFunctionResult<ShopItemsData>
{
    public override bool IsSuccess => Result is { IsValid: true };
}
