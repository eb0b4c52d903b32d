using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Makes the rows of a league's table.</summary>
public interface ILeaguePlayerViewModelMapper
{
    LeaguePlayerViewModel Map(LeaguePlayer player);

    /// <param name="includeInventory">Whether styles and other items count among the prizes.</param>
    LeaguePlayerViewModel Map(LeaguePlayer player, List<Award>? awards, bool includeInventory);
}
