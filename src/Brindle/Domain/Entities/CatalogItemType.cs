namespace Kestrova.Common.Domain.Entities;

/// <summary>What kind of thing a catalog item is.</summary>
public enum CatalogItemType
{
    Undefined = 0,
    Achievement = 1,
    Style = 2,
}
