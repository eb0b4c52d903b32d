namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A thing that a player can win or own.</summary>
public readonly record struct CatalogItem(string Id, string Path, string Class, string Family)
{
    public bool Equals(CatalogItem other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}
