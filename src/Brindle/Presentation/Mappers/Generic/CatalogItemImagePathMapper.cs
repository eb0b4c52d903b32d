/*
 * Builds the image path of a catalog item, under "Sprites" or "Awards" as the caller's flag
 * demands.
 */
namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class CatalogItemImagePathMapper : ResourcesPathMapper, ICatalogItemImagePathMapper
{
    public static ICatalogItemImagePathMapper Default { get; } = new CatalogItemImagePathMapper();

    public string Map(string? source, bool sprite) => GetImagePath(sprite ? "Sprites" : "Awards", source);
}
