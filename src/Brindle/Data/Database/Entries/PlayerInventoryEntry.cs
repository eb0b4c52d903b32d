namespace Kestrova.Common.Data.Database.Entries;

/// <summary>That a player owns an item, to be written.</summary>
public sealed record PlayerInventoryEntry(string CatalogId, string PlayerId, int Amount);
