namespace Kestrova.Common.Data.Database.Entries;

/// <summary>One part of what something on sale gives.</summary>
public record BaseShopItemEntry(string ShopId, string PurchaseCatalogId, string PurchaseCurrencyId, int PurchaseAmount);
