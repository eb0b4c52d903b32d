using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>A player's amount of an item as this device keeps it: signed, and marked while the cloud lacks it.</summary>
public readonly record struct LocalInventoryItem(InventoryItem InventoryItem, string Token, bool IsDirty)
{
    public bool Equals(LocalInventoryItem other) => InventoryItem == other.InventoryItem;

    public override int GetHashCode() => InventoryItem.GetHashCode();

    public override string ToString() => $"'{InventoryItem}', '{Token}', '{IsDirty}'";
}
