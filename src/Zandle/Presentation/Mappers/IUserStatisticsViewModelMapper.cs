/*
 * Contract for reducing a user to the statistics that are shown.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IUserStatisticsViewModelMapper
{
    UserStatisticsViewModel Map(ZandleUser user);
}
