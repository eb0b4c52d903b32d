/*
 * Lists the offers of ShopRules page by page and sells them. Buy finds the offer and, inside
 * call.Once, takes one of its prices from the Wallet before Belongings hands over the content.
 * One-time offers leave a row in bought_offers, which hides them from the list and refuses a
 * second sale.
 */
using System.Globalization;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>Sells things for the money of the game.</summary>
internal static class Shop
{
    private const int LongestPage = 100;

    public static GetShopItemsResponse GetItems(Call call, GetShopDataForm form)
    {
        // The cursor is an offset into the filtered offers. A missing, unreadable or negative one
        // starts at 0.
        var start = int.TryParse(form.Cursor, CultureInfo.InvariantCulture, out var cursor) ? Math.Max(cursor, 0) : 0;
        var end = start + Math.Clamp(form.Limit, 1, LongestPage);
        var offers = call.Rules.Shop.Offers
            .Where(offer => string.IsNullOrEmpty(form.Group) || offer.Group == form.Group)
            .Where(offer => !offer.IsOneTimeOffser || !IsBought(call, offer))
            .ToList();
        // Both ends are cut to the list: with 130 offers, cursor 100 and limit 100, the page holds
        // the last 30 and has no cursor.
        return new()
        {
            Result = new()
            {
                Items = offers[Math.Min(start, offers.Count)..Math.Min(end, offers.Count)],
                Cursor = end < offers.Count ? end.ToString(CultureInfo.InvariantCulture) : null,
            },
        };
    }

    public static EmptyFunctionResult Buy(Call call, BuyShopItemForm form)
    {
        var offer = call.Rules.Shop.Offers.FirstOrDefault(offer => offer.Id == form.ItemId) ?? throw Refusal.Unknown("item in the shop");
        call.Once(form, () => Buy(call, offer, form.CurrencyId));
        return new() { Result = FirebaseResponse.SuccessResponse };
    }

    private static void Buy(Call call, ShopItemData offer, string? currency)
    {
        var content = offer.Content ?? [];
        // All is true for an empty list, so Any keeps an offer without content from counting as
        // owned. This comes before the one-time check, so an owner gets a success instead of a
        // refusal.
        if (content.Any(part => part.HasCatalogItem) && content.All(part => part.HasCatalogItem && Belongings.Has(call, part.CatalogItem.Id)))
            return; // Nobody pays twice for what he has.

        if (offer.IsOneTimeOffser && IsBought(call, offer))
            throw Refusal.NotNow("This is sold once only.");

        // An offer without prices is free, whatever currency the client names. Otherwise the one
        // price in that currency is paid.
        if (offer.Prices is { Count: > 0 } prices)
        {
            var price = prices.FirstOrDefault(price => price.CurrencyId == currency) ?? throw Refusal.Nonsense("This is not sold for that currency.");
            Wallet.Pay(call, price.CurrencyId!, price.Amount);
        }

        if (offer.IsOneTimeOffser)
            call.Tables.Change("INSERT INTO bought_offers (player, offer) VALUES (?, ?)", call.Player, offer.Id);
        foreach (var part in content)
            Belongings.Give(call, call.Player, part);
    }

    private static bool IsBought(Call call, ShopItemData offer) =>
        call.Tables.Number("SELECT 1 AS value FROM bought_offers WHERE player = ? AND offer = ?", call.Player, offer.Id) > 0;
}
