/*
 * Builds a leaderboard entry by leaving the player and the score to the two injected mappers and
 * taking the position over unchanged, so an exception in either mapper leaves no entry.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Turns a row of the back end's leaderboard into the game's.</summary>
public interface INimbalLeaderboardUserMapper<TUser, TScore>
{
    NimbalLeaderboardUser<TUser, TScore> Map(LeaderboardUser row);
}

/// <inheritdoc />
public sealed class NimbalLeaderboardUserMapper<TUser, TScore>(
    INimbalUserMapper<TUser> userMapper, INimbalLeaderboardScoreMapper<TScore> scoreMapper) : INimbalLeaderboardUserMapper<TUser, TScore>
    where TUser : NimbalUser
{
    public NimbalLeaderboardUser<TUser, TScore> Map(LeaderboardUser row) =>
        new(userMapper.Map(row.User), scoreMapper.Map(row.Score.PropertyValue), row.Position);
}
