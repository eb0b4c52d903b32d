/*
 * Turns a statistics row into its domain form, with the stored seconds as a TimeSpan and a type
 * text that is not listed as None.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities.Brindle;

namespace Kestrova.Common.Data.Mappers;

public static class GameStatisticsMapper
{
    public static GameStatistics Map(StatisticsEntry row) => new(
        CloudNames.GameStatisticsTypeMapper.Map(row.Type),
        row.GamesPlayed,
        row.GamesWon,
        row.GamesLost,
        row.RoundsPlayed,
        row.RoundsWon,
        row.RoundsLost,
        row.TotalScore,
        TimeSpan.FromSeconds(row.TimeInGame));
}
