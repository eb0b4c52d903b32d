/*
 * Pushes the months that changed here, after the model of the other pushes: LocalRows.Push finds,
 * sends and confirms the rows, and the queue keeps the runs of this instance in order. Its pull
 * differs, as it fetches the days of each unsent month and has DcMonthsCount count them again.
 * With 10 days finished here and 3 others in the cloud, the month's result becomes 13 days.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the months that changed here, with what other devices played of them; -1 when it failed.</summary>
public interface IPushDcMonthsSummariesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcMonthsSummariesUseCase(
    ILocalDcMonthsSummariesRepository localDcMonthsSummariesRepository,
    IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository,
    IPullDcDaysResultsUseCase pullDaysResults)
    : IPushDcMonthsSummariesUseCase
{
    private readonly PushQueue _queue = new();

    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => FindUnsent(args.UserId),
        rows => remoteDcMonthsSummariesRepository.AddOrUpdateRemoteDcMonthsSummaries(args.UserId, rows.Select(CreateRemoteSummary)),
        localDcMonthsSummariesRepository.ConfirmPushedLocalDcMonthsSummaries,
        () => NBLog.LogMessage("Nothing to push: all DC summaries are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC summaries error: {exception}!"),
        pull: () => PullDays(args.UserId)));

    private IEnumerable<LocalDcMonthSummary> FindUnsent(string userId) =>
        localDcMonthsSummariesRepository.GetDirtyLocalDcMonthsSummaries(userId).Where(summary => summary.IsAuthentic());

    private async Task PullDays(string userId)
    {
        // Copied to a list first, because each pull in the loop may rewrite the very month results
        // this query reads.
        foreach (var summary in FindUnsent(userId).ToList())
        {
            // A month in March 2024 gives the range from the start of March to the start of April.
            var (start, end) = DcMonthsCount.GetRange(UnixTime.GetDateTime(summary.Result.DcMonthResult.MonthTimestamp));
            await pullDaysResults.Execute(new(userId, start, end));
        }
    }

    /// <summary>
    /// A reward counts as taken as soon as a reward row exists. The summary must be sent as not
    /// dirty, since PulledDcMonths skips dirty ones when a device pulls them.
    /// </summary>
    private static RemoteDcMonthSummary CreateRemoteSummary(LocalDcMonthSummary summary) =>
        new(summary.Result.DcMonthResult, IsRewardTaken: summary.UserReward is not null, IsDirty: false);
}
