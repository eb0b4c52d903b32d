/*
 * Finds a country's picture: a path starting with "http" passes through unchanged, while "fr"
 * becomes "Countries/fr".
 */
namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class CountryImagePathMapper : ResourcesPathMapper, ICountryImagePathMapper
{
    public static ICountryImagePathMapper Default { get; } = new CountryImagePathMapper();

    public string Map(string? path) => GetImagePath("Countries", path);
}
