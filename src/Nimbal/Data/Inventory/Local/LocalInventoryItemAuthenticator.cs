using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>Signs inventory rows and tells whether one was changed by hand.</summary>
public static class LocalInventoryItemAuthenticator
{
    public static string CreateToken(string catalogItemId, int amount) =>
        Identifier.CreateToken(new LocalInventoryItemTokenSource(catalogItemId, amount));

    public static bool IsAuthentic(LocalInventoryItem item) => Identifier.IsTokenValid(
        item.Token, new LocalInventoryItemTokenSource(item.InventoryItem.CatalogItem.Id, item.InventoryItem.Amount));
}
