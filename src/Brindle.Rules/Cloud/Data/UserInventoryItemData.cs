namespace Kestrova.Core.Cloud.Data;

/// <summary>An item that a player owns, and how many of it.</summary>
public sealed record UserInventoryItemData : CatalogItemData
{
    public int Amount { get; init; }
}
