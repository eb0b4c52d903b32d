/*
 * Stores the results, game saves and monthly rewards of daily challenges for the user whom the
 * client gateway names. Writes go to the local repositories in a transaction, marked as dirty, and
 * the pushes start after it without being awaited. Reads of days answer from the local
 * repositories, after an awaited pull when the remote source is asked for. Monthly summaries are
 * left to use cases, which receive the data source themselves.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.DailyChallenges;
using Kestrova.Nimbal.Domain.Inventory;

namespace Kestrova.Nimbal.Features.DailyChallenges;

/// <summary>Keeps the player's daily challenges: written here first, then pushed without waiting.</summary>
public sealed class DailyChallengesService(
    IDatabase database,
    IClientGateway clientGateway,
    ILocalDcGamesSavesRepository localDcGamesSavesRepository,
    ILocalDcDaysResultsRepository localDcDaysResultsRepository,
    ILocalDcUsersMonthsRewardsRepository localDcUsersMonthsRewardsRepository,
    ILocalDcMonthsSummariesRepository localDcMonthsSummariesRepository,
    DcMonthsCount monthsCount,
    DcCups cups,
    IGetDcMonthsSummariesUseCase getDcMonthsSummariesUseCase,
    IGetDcMonthSummaryUseCase getDcMonthSummaryUseCase,
    IPullDcDaysResultsUseCase pullDcDaysResultsUseCase,
    IPullDcDayResultUseCase pullDcDayResultUseCase,
    IPushDcMonthsSummariesUseCase pushDcMonthsSummariesUseCase,
    IPushDcDaysResultsUseCase pushDcDaysResultsUseCase,
    IPushDcGameSavesUseCase pushDcGameSavesUseCase,
    IPushInventoryUseCase pushInventoryUseCase)
    : IDailyChallengesService
{
    public void SaveDailyChallengeResult(SaveDailyChallengeResultArgs args)
    {
        // Read once, so that the stored rows, the month's count and the pushes all name the same
        // user.
        var userId = clientGateway.GetUserId();
        // Together, so that a game that ends in between leaves no day that its month does not count.
        database.InTransaction(() =>
        {
            // The day has to be stored first: the count is given only the user and the day, not
            // the new progress.
            StoreDay(userId, args);
            monthsCount.Update(userId, args.Day);
        });

        // Reached only when the transaction has succeeded; if it throws, no push starts. The
        // caller does not wait for the pushes.
        var user = new UserIdArgument(userId);
        pushDcDaysResultsUseCase.Execute(user).Forget();
        pushDcGameSavesUseCase.Execute(user).Forget();
        pushDcMonthsSummariesUseCase.Execute(user).Forget();
    }

    public void TakeDailyChallengesReward(DateTime month)
    {
        var userId = clientGateway.GetUserId();
        var summary = localDcMonthsSummariesRepository.GetLocalDcMonthSummary(userId, month.GetMonthTimestamp());
        // Refuses a missing summary, a month that is not completed, a reward already taken and a
        // summary that fails its authenticity check. The order matters, as "finished" has a value
        // only once the pattern has matched.
        if (summary is not { Result.DcMonthResult.State: DcMonthState.Completed, UserReward: null } finished || !finished.IsAuthentic())
            throw new InvalidOperationException($"Can't take reward for '{summary?.ToString() ?? "none"}'!");

        GrantReward(userId, month);
        var user = new UserIdArgument(userId);
        pushDcMonthsSummariesUseCase.Execute(user).Forget();
        pushInventoryUseCase.Execute(user).Forget();
    }

    /// <summary>
    /// The source is passed on, so the use case decides how to serve it.
    /// </summary>
    public Task<IReadOnlyList<DcMonthSummary>> GetDailyChallengesMonthlySummaries(DataSource dataSource) =>
        getDcMonthsSummariesUseCase.Execute(new(clientGateway.GetUserId(), dataSource));

    public Task<DcMonthSummary> GetDailyChallengesMonthlySummary(DateTime month, DataSource dataSource) =>
        getDcMonthSummaryUseCase.Execute(new(clientGateway.GetUserId(), month.GetMonthTimestamp(), dataSource));

    public async Task<IReadOnlyList<DcDayResult>> GetDailyChallengesResults(DateTime month, DataSource dataSource)
    {
        var userId = clientGateway.GetUserId();
        // One range serves both the pull and the local read, so the answer covers just the days
        // that were asked for.
        var (start, end) = DcMonthsCount.GetRange(month);
        if (dataSource == DataSource.Remote)
        {
            // Awaited, because the answer is read from the local repository afterwards. If the
            // pull throws, the caller gets that exception and no local days.
            await pullDcDaysResultsUseCase.Execute(new(userId, start, end));
            // Not awaited, since the days returned below do not depend on it.
            pushDcMonthsSummariesUseCase.Execute(new UserIdArgument(userId)).Forget();
        }

        return [.. localDcDaysResultsRepository.GetLocalDcDaysResults(userId, start, end)
            .Select(result => result.DcDayResult)];
    }

    public async Task<DcDayResult?> GetDailyChallengeResult(DateTime day, DataSource dataSource)
    {
        var userId = clientGateway.GetUserId();
        // Remote only adds a pull before the same local read. The result is null when no row
        // exists for that day, even after the pull.
        if (dataSource == DataSource.Remote)
            await pullDcDayResultUseCase.Execute(new(userId, day.GetDayTimestamp()));

        return localDcDaysResultsRepository.GetLocalDcDayResult(userId, day.GetDayTimestamp())?.DcDayResult;
    }

    /// <summary>
    /// Null stands for two cases that the caller can't tell apart: no save for that day, or one
    /// that fails its authenticity check.
    /// </summary>
    public DcGameSave? GetDailyChallengeGameSave(DateTime day) =>
        localDcGamesSavesRepository.GetLocalDcGameSave(clientGateway.GetUserId(), day.GetDayTimestamp()) is { } gameSave
        && LocalDcGameSaveAuthenticator.IsAuthentic(gameSave)
            ? gameSave.DcGameSave
            : null;

    private void StoreDay(string userId, SaveDailyChallengeResultArgs args)
    {
        // Taken once, so that the day's result and its game save carry the same time.
        var now = UnixTime.GetUnixTimestamp();
        var day = args.Day.GetDayTimestamp();
        // HasGameSave can be true without a check because the save is written just below, in the
        // transaction that the caller has opened.
        var result = new DcDayResult(userId, day, args.Progress, HasGameSave: true, now, now);
        localDcDaysResultsRepository.AddOrUpdateLocalDcDaysResults([LocalDcDayResult.Sign(result, isDirty: true)]);
        var gameSave = new DcGameSave(userId, day, args.GameId, args.GameSaveData, now, now);
        localDcGamesSavesRepository.AddOrUpdateLocalDcGamesSaves([LocalDcGameSave.Sign(gameSave, isDirty: true)]);
    }

    /// <summary>
    /// Both writes succeed or neither does. The reward is stored before the cups are updated, since
    /// that update is told only the user and not which month was rewarded.
    /// </summary>
    private void GrantReward(string userId, DateTime month) => database.InTransaction(() =>
    {
        localDcUsersMonthsRewardsRepository.AddOrUpdateLocalDcUsersMonthsRewards(
            [LocalDcUserMonthReward.Sign(userId, month.GetMonthTimestamp(), isDirty: true)]);
        cups.Update(userId);
    });
}
