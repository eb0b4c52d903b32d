/*
 * Builds the game's user from a back-end profile or from a bare user. Both public overloads end in
 * the private one, which converts the timestamps and leaves the statistics to their mapper.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Core.Extentions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Turns the back end's players into this game's, with their statistics where they are known.</summary>
public sealed class ZandleNimbalUserMapper : INimbalUserMapper<ZandleUser>
{
    private readonly ZandleUserGameStatisticsMapper _statisticsMapper = new();

    public ZandleUser Map(UserProfile profile) => Map(profile.User, profile.UserGameStatistics);

    /// <summary>
    /// Without a list, the statistics mapper still runs and is given null.
    /// </summary>
    public ZandleUser Map(User user) => Map(user, null);

    private ZandleUser Map(User user, IReadOnlyList<UserGameStatisticsItem>? statistics) => new(
        user.Id, user.Name, user.Avatar, user.UpdatedAt.ToDateTime(), user.CreatedAt.ToDateTime(), _statisticsMapper.Map(statistics));
}
