/*
 * Reads daily challenge summaries and results from the Nimbal service and maps them to domain
 * entities. Each query follows one path: the LoadingMode becomes a data source, the service is
 * awaited, and an injected mapper converts the answer. Results are not cached here, so
 * OnPlayerChanged can tell callers when to ask again.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Shared;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Features.DailyChallenges;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class NimbalDailyChallengesRepository(
    IDailyChallengesMonthlySummaryMapper<DcMonthSummary, DailyChallengesMonthlySummary> monthlySummaryMapper,
    IDailyChallengeResultMapper<DcDayResult> dayResultMapper,
    INimbalApplication nimbalApplication) : IDailyChallengesRepository
{
    private readonly NimbalDataSourceMapper _dataSourceMapper = new();
    private readonly IDailyChallengesService _dailyChallengesService = nimbalApplication.GetDailyChallengesService();

    /// <summary>
    /// NimbalAuthRepository reports a new user to PlayerChanges as well, which links the two
    /// without a direct reference.
    /// </summary>
    public ISource OnPlayerChanged() => PlayerChanges.Source;

    public async Task<List<DailyChallengesMonthlySummary>> GetDailyChallengesOverview(LoadingMode loadingMode)
    {
        var months = await _dailyChallengesService.GetDailyChallengesMonthlySummaries(_dataSourceMapper.Map(loadingMode));
        // Spreading into a new list runs the mapper at once, so a mapping error surfaces here and
        // not while the caller iterates.
        return [.. months.Select(monthlySummaryMapper.Map)];
    }

    public async Task<DailyChallengesMonthlySummary> GetDailyChallengesMonthlySummary(DateTime month, LoadingMode loadingMode) =>
        monthlySummaryMapper.Map(
            await _dailyChallengesService.GetDailyChallengesMonthlySummary(month, _dataSourceMapper.Map(loadingMode)));

    public async Task<List<DailyChallengeResult>> GetDailyChallengesResults(DateTime month, LoadingMode loadingMode)
    {
        var days = await _dailyChallengesService.GetDailyChallengesResults(month, _dataSourceMapper.Map(loadingMode));
        return [.. days.Select(dayResultMapper.Map)];
    }

    /// <summary>
    /// A day without a result is an error rather than null: callers must be ready for
    /// KeyNotFoundException.
    /// </summary>
    public async Task<DailyChallengeResult> GetDailyChallengeResult(DateTime day, LoadingMode loadingMode) =>
        await _dailyChallengesService.GetDailyChallengeResult(day, _dataSourceMapper.Map(loadingMode)) is { } result
            ? dayResultMapper.Map(result)
            : throw new KeyNotFoundException($"DailyChallengeResult for {day} is not exists");

    /// <summary>
    /// Not an async method, so an exception thrown by the service call reaches the caller directly
    /// instead of through the task.
    /// </summary>
    public Task<OperationResult> TakeDailyChallengesReward(DateTime month)
    {
        _dailyChallengesService.TakeDailyChallengesReward(month);
        return Task.FromResult(OperationResult.Success);
    }
}
