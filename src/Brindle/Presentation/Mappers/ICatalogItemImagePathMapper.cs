namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where the picture of a catalog's item lies.</summary>
public interface ICatalogItemImagePathMapper
{
    string Map(string? source, bool sprite);
}
