/*
 * Contract for turning games into view models, singly or as a list.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IBrindleGameViewModelMapper
{
    BrindleGameViewModel Map(BrindleGame brindleGame);

    /// <summary>
    /// Accepts null, yet promises a list that is not null.
    /// </summary>
    List<BrindleGameViewModel> Map(IEnumerable<BrindleGame>? brindleGames);
}
