using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Sorts a league's players into its zones, each under its header.</summary>
public interface ILeagueRecyclerItemModelMapper
{
    List<LeagueRecyclerItemViewModel> Map(List<LeaguePlayer> players, List<Award> awards);
}
