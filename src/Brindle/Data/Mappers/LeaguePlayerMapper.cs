/*
 * Builds a league standing from a joined row: score, position and zone are the row's own, the rest
 * comes from row.Player, which must be loaded.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class LeaguePlayerMapper
{
    /// <param name="instigatorId">The player at this device.</param>
    public static LeaguePlayer Map(LeaguePlayerEntry row, string instigatorId) => new(
        row.PlayerId,
        row.Player.UserId,
        row.Player.Nickname,
        row.Player.AvatarUrl,
        row.Player.Country,
        isMe: row.PlayerId == instigatorId,
        row.Score,
        row.Position,
        CloudNames.LeagueZoneMapper.Map(row.Zone));
}
