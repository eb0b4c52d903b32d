/*
 * Turns a shop item from the player's inventory into what the shop shows, including price, icon
 * and state flags.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class InventoryShopItemViewModelMapper(ICurrencyImagePathMapper currencyImagePathMapper) : IInventoryShopItemViewModelMapper
{
    /// <summary>The highest power of a common style.</summary>
    private const int EliteThreshold = 5;

    /// <summary>
    /// Created on first access and then reused.
    /// </summary>
    public static IInventoryShopItemViewModelMapper Default => field ??= new InventoryShopItemViewModelMapper(CurrencyImagePathMapper.Default);

    public InventoryShopItemViewModel Map(PlayerInventoryShopItem item)
    {
        // Null payment is the single sign of a free item: price 0, no icon and IsFree set.
        var payment = item.HasPayment ? item.Payment : null;
        // The elite comparison is strict, so power 5 is still common and power 6 is elite.
        return new(item.ShopItemId, item.CatalogItemId)
        {
            Preview = item.Catalog.Source,
            Price = payment?.Amount ?? 0,
            CurrencyIcon = payment is null ? string.Empty : currencyImagePathMapper.Map(payment.Currency, many: false),
            IsOwned = item.IsOwned,
            IsFree = payment is null,
            IsSelected = item.IsEquipped,
            IsElite = item.Catalog.Power > EliteThreshold,
            IsLoading = item.IsProcessing,
        };
    }
}
