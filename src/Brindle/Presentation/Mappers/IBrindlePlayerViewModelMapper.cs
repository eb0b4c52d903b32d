using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Prepares a player for the screens.</summary>
public interface IBrindlePlayerViewModelMapper
{
    BrindlePlayerViewModel Map(BrindlePlayer brindlePlayer);
}
