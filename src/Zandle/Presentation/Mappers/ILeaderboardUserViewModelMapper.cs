using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Prepares a player's row among the best of all time to be shown.</summary>
public interface ILeaderboardUserViewModelMapper
{
    LeaderboardUserViewModel Map(NimbalLeaderboardUser<ZandleUser, int> row);
}
