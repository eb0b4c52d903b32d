/*
 * Contract for turning a list of avatar strings into row items.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IAvatarsResourcesRowItemViewModelMapper
{
    List<ResourcesRowItemViewModel> Map(List<string> avatars);
}
