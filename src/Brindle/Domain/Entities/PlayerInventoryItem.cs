namespace Kestrova.Common.Domain.Entities;

/// <summary>Something that the player owns.</summary>
public sealed class PlayerInventoryItem(CatalogItem item, int amount)
{
    public CatalogItem Item { get; } = item;

    public int Amount { get; } = amount;
}
