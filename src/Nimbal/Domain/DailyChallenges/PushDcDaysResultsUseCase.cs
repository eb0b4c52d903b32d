/*
 * Pushes the unsent results of days to the cloud, one run after another through a queue.
 * LocalRows.Push drives the run with the steps given to it: find the rows, send them, confirm them
 * locally, log the outcome, and pull the same days from the cloud. The pull goes through
 * PulledDcDays, which may replace an unsent day with a better one from the cloud.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the days that the cloud does not have yet; -1 when it failed.</summary>
public interface IPushDcDaysResultsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcDaysResultsUseCase(
    ILocalDcDaysResultsRepository localDcDaysResultsRepository,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository,
    PulledDcDays pulledDays)
    : IPushDcDaysResultsUseCase
{
    private readonly PushQueue _queue = new();

    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => FindUnsent(args.UserId),
        rows => remoteDcDaysResultsRepository.AddOrUpdateRemoteDcDaysResults(args.UserId, rows.Select(row => row.DcDayResult)),
        localDcDaysResultsRepository.ConfirmPushedLocalDcDaysResults,
        () => NBLog.LogMessage("Nothing to push: all DC days results are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC days results error: {exception}"),
        pull: () => PullDays(args.UserId)));

    /// <summary>
    /// Dirty rows that fail their signature check are left out and so do not reach the cloud.
    /// </summary>
    private IEnumerable<LocalDcDayResult> FindUnsent(string userId) =>
        localDcDaysResultsRepository.GetDirtyLocalDcDaysResults(userId).Where(LocalDcDayResultAuthenticator.IsAuthentic);

    /// <summary>
    /// Needs at least one unsent day, because Min and Max throw on an empty list. A single request
    /// spans the earliest to the latest day instead of one request for each.
    /// </summary>
    private async Task PullDays(string userId)
    {
        var days = FindUnsent(userId).Select(row => row.DcDayResult.DayTimestamp).ToList();
        pulledDays.Store(userId, await remoteDcDaysResultsRepository.GetRemoteDcDaysResults(userId, days.Min(), days.Max()));
    }
}
