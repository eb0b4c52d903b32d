namespace Kestrova.Zandle.Domain.Entities;

public enum ZandleCatalogItemClass
{
    None = 0,
    Achievements = 1,
}

public enum ZandleCatalogItemFamily
{
    None = 0,
    DailyChallenges = 1,
    Tournaments = 2,
}

/// <summary>A thing that can be won. Two with one id are the same thing.</summary>
/// <param name="path">Its picture.</param>
public sealed class ZandleCatalogItem(string id, string path, ZandleCatalogItemClass itemClass, ZandleCatalogItemFamily family)
    : IEquatable<ZandleCatalogItem>
{
    public string Id { get; } = id;

    public string Path { get; } = path;

    public ZandleCatalogItemClass Class { get; } = itemClass;

    public ZandleCatalogItemFamily Family { get; } = family;

    public bool Equals(ZandleCatalogItem? other) => other is not null && Id == other.Id;

    public override bool Equals(object? obj) => Equals(obj as ZandleCatalogItem);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);
}

/// <summary>What a thing is called, in the player's language.</summary>
public sealed record ZandleCatalogItemInfo(string Title, string Description);

/// <summary>So many of one thing that a player has won.</summary>
public sealed record ZandleInventoryItem(ZandleCatalogItem CatalogItem, int Amount, DateTime CreatedAt, DateTime UpdatedAt);
