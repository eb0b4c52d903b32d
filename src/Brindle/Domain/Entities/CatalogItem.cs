namespace Kestrova.Common.Domain.Entities;

/// <summary>A style, an award's picture or an achievement.</summary>
/// <param name="source">The picture's name or address.</param>
/// <param name="parentId">The item that contains this one; empty for none.</param>
public sealed class CatalogItem(
    string id, string name, string description, string source, CatalogItemType itemType, CatalogItemClass itemClass, string parentId, int power, List<CatalogItem>? content)
{
    public string Id { get; } = id;

    public string Name { get; } = name;

    public string Description { get; } = description;

    public string Source { get; } = source;

    public CatalogItemType ItemType { get; } = itemType;

    public CatalogItemClass ItemClass { get; } = itemClass;

    public string ParentId { get; } = parentId;

    public int Power { get; } = power;

    public List<CatalogItem> Content { get; } = content ?? [];
}
