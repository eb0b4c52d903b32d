/*
 * Builds profiles from a cached row and its league, or straight from server data. Server data
 * first becomes a row through PlayerEntryMapper, so both ways end in the private overload and
 * share its defaults and date clamping.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerProfileMapper
{
    /// <param name="instigatorId">The player at this device.</param>
    public static PlayerProfile Map(PlayerEntry row, string instigatorId, LeagueEntry? league) =>
        Map(row, instigatorId, league is null ? null : BaseLeagueInfoMapper.Map(league));

    /// <inheritdoc cref="Map(PlayerEntry, string, LeagueEntry?)"/>
    public static PlayerProfile Map(PlayerData player, string instigatorId) =>
        Map(PlayerEntryMapper.Map(player), instigatorId, player.HasLeague ? BaseLeagueInfoMapper.Map(player.League) : null);

    /// <summary>
    /// The league is null for a player without one, and isMe needs an exact match of player ids.
    /// </summary>
    private static PlayerProfile Map(PlayerEntry row, string instigatorId, BaseLeagueInfo? league) => new(
        row.Id,
        row.UserId,
        row.Nickname,
        row.AvatarUrl,
        row.Country,
        isMe: row.Id == instigatorId,
        CloudTime.ToDate(row.CreatedAt),
        CloudTime.ToDate(row.UpdatedAt),
        league);
}
