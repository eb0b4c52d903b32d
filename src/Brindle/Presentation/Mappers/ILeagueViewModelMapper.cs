/*
 * Contract for turning either BaseLeagueInfo or LeagueInfo into the same view model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface ILeagueViewModelMapper
{
    LeagueViewModel Map(BaseLeagueInfo league);

    LeagueViewModel Map(LeagueInfo league);
}
