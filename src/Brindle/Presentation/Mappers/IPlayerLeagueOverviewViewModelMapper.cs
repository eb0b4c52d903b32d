using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Makes the ladder of all leagues, as seen from the player's own.</summary>
public interface IPlayerLeagueOverviewViewModelMapper
{
    List<PlayerLeagueOverviewViewModel> Map(List<BaseLeagueInfo> leagues, PlayerLeagueInfo playerLeague);
}
