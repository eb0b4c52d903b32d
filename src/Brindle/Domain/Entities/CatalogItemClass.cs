namespace Kestrova.Common.Domain.Entities;

/// <summary>What a catalog item is for.</summary>
public enum CatalogItemClass
{
    Undefined = 0,
    Award = 1,
    BrindleStyle = 2,
    ApplicationStyle = 3,
}
