/*
 * Contract for turning a list of country strings into row items.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface ICountriesResourcesRowItemViewModelMapper
{
    List<ResourcesRowItemViewModel> Map(List<string> countries);
}
