namespace Kestrova.Common.Domain.Entities;

/// <summary>A thing that can be won, as the back end's catalogue lists it.</summary>
public sealed record NimbalCatalogItem(string Id, string Class, string Family, string Path)
{
    public static NimbalCatalogItem None => new(string.Empty, string.Empty, string.Empty, string.Empty) { IsNone = true };

    public bool IsNone { get; private init; }
}
