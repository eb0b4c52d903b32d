/*
 * Builds the full league view from a cached row and its awards. Tier and division are computed
 * from the index, the season's dates are clamped by CloudTime, and null awards count as none.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class LeagueInfoMapper
{
    /// <param name="awards">Used up.</param>
    public static LeagueInfo Map(LeagueEntry row, List<LeagueAwardEntry>? awards) => new(
        row.Id,
        groupId: row.Name,
        row.Index,
        LeagueTierMapper.Map(row.Index),
        DivisionTypeMapper.Map(row.Index),
        CloudTime.ToDate(row.SeasonStart),
        CloudTime.ToDate(row.SeasonEnd),
        season: row.Period,
        row.GroupQuantity,
        row.UpZone,
        row.DownZone,
        row.PlayerParticipating,
        AwardMapper.Map(awards ?? []));
}
