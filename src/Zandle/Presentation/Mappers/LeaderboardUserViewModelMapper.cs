/*
 * Combines a leaderboard row's score and position with its user, who goes through the user mapper
 * and so gets a one-line name.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <inheritdoc />
public sealed class LeaderboardUserViewModelMapper(IUserViewModelMapper userViewModelMapper) : ILeaderboardUserViewModelMapper
{
    public LeaderboardUserViewModel Map(NimbalLeaderboardUser<ZandleUser, int> row) =>
        new(userViewModelMapper.Map(row.User), row.Score, row.Position);
}
