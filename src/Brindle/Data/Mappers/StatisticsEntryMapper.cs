/*
 * Makes one player's statistics row from server data. Type and playing time are stored as they
 * come; GameStatisticsMapper turns them into an enumeration value and a TimeSpan on reading.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class StatisticsEntryMapper
{
    public static StatisticsEntry Map(GameStatisticsData statistics, string playerId) => new(
        playerId,
        statistics.StatisticsType,
        statistics.GamesPlayed,
        statistics.GamesWon,
        statistics.GamesLost,
        statistics.RoundsPlayed,
        statistics.RoundsWon,
        statistics.RoundsLost,
        statistics.TotalScore,
        statistics.MaxScore,
        statistics.TimeInGame);
}
