namespace Kestrova.Common.Domain.Entities;

/// <summary>A style as the style shop shows it.</summary>
public sealed class PlayerInventoryShopItem(
    string catalogItemId, string shopItemId, CatalogItem catalog, ItemPayment? payment, bool isOwned, bool isEquipped)
{
    public string CatalogItemId { get; } = catalogItemId;

    public string ShopItemId { get; } = shopItemId;

    public CatalogItem Catalog { get; } = catalog;

    public ItemPayment? Payment { get; } = payment;

    public bool IsOwned { get; set; } = isOwned;

    public bool IsEquipped { get; set; } = isEquipped;

    public bool IsProcessing { get; set; }

    public bool HasPayment => Payment is { Amount: > 0 };

    /// <summary>The heavier, the further up: what is worn, then what is owned, then the cheaper.</summary>
    public int GetComparerWeight() => (IsEquipped ? 1000 : -1000) + (IsOwned ? 100 : -100) - (HasPayment ? Payment!.Amount : 0);
}
