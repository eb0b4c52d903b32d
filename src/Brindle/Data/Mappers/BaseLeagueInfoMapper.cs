/*
 * Builds the short league summary from cloud data or a cached row; the public overloads hand on
 * just the id and index.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class BaseLeagueInfoMapper
{
    public static BaseLeagueInfo Map(PlayerLeagueData league) => Map(league.Id, league.Index);

    public static BaseLeagueInfo Map(LeaguePreviewData league) => Map(league.Id, league.Index);

    public static BaseLeagueInfo Map(LeagueEntry row) => Map(row.Id, row.Index);

    /// <summary>
    /// Tier and division both follow from the index: 4 gives tier 3 - 4 % 3 = 2 and division 4 / 3
    /// = 1, Emerald.
    /// </summary>
    private static BaseLeagueInfo Map(string id, int index) => new(id, index, LeagueTierMapper.Map(index), DivisionTypeMapper.Map(index));
}
