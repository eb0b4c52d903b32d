namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Tells where a country's flag lies.</summary>
public interface ICountryImagePathMapper
{
    string Map(string? path);
}
