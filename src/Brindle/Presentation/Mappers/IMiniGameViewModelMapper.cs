/*
 * Contract for turning a MiniGame into its view model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IMiniGameViewModelMapper
{
    MiniGameViewModel Map(MiniGame game);
}
