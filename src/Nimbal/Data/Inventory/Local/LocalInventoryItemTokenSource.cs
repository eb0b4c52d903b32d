using System.Globalization;

namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>What the token of an inventory row signs.</summary>
public readonly record struct LocalInventoryItemTokenSource(string CatalogItemId, int Amount)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{CatalogItemId}-{Amount}");
}
