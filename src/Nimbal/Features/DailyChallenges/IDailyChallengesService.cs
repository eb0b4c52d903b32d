/*
 * Separates storing a day and taking a reward, which return at once, from reads that may wait for
 * the cloud, depending on the data source.
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.DailyChallenges;

/// <summary>The player's daily challenges, by day and by month.</summary>
public interface IDailyChallengesService
{
    void SaveDailyChallengeResult(SaveDailyChallengeResultArgs args);

    /// <summary>
    /// Throws InvalidOperationException unless the month is completed and its reward still untaken.
    /// </summary>
    void TakeDailyChallengesReward(DateTime month);

    Task<IReadOnlyList<DcMonthSummary>> GetDailyChallengesMonthlySummaries(DataSource dataSource);

    Task<DcMonthSummary> GetDailyChallengesMonthlySummary(DateTime month, DataSource dataSource);

    Task<IReadOnlyList<DcDayResult>> GetDailyChallengesResults(DateTime month, DataSource dataSource);

    Task<DcDayResult?> GetDailyChallengeResult(DateTime day, DataSource dataSource);

    /// <summary>
    /// Takes no data source: only the local save is read.
    /// </summary>
    DcGameSave? GetDailyChallengeGameSave(DateTime day);
}
