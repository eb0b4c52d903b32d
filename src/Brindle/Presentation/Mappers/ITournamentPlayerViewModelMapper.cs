using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Makes a ranking's rows.</summary>
public interface ITournamentPlayerViewModelMapper
{
    TournamentPlayerViewModel Map(TournamentPlayer player);

    /// <param name="includeInventory">Whether styles and other items count among the prizes.</param>
    TournamentPlayerViewModel Map(TournamentPlayer player, List<Award>? awards, bool includeInventory);
}
