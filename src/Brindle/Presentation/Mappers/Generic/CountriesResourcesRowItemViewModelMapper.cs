/*
 * Arranges country names into row items by handing them to ResourcesRowItemViewModel.PairsOf, with
 * the country path mapper as the function that finds a picture for a country.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class CountriesResourcesRowItemViewModelMapper(ICountryImagePathMapper paths) : ICountriesResourcesRowItemViewModelMapper
{
    public static ICountriesResourcesRowItemViewModelMapper Default { get; } = new CountriesResourcesRowItemViewModelMapper(CountryImagePathMapper.Default);

    public List<ResourcesRowItemViewModel> Map(List<string> countries) => ResourcesRowItemViewModel.PairsOf(countries, paths.Map);
}
