using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the months that the cloud does not have yet, and all whose reward is still to be taken; -1 when it failed.</summary>
public interface IPushDcMonthsSummariesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcMonthsSummariesUseCase(
    ILocalDcMonthsSummariesRepository localDcMonthsSummariesRepository,
    IRemoteDcMonthsSummariesRepository remoteDcMonthsSummariesRepository)
    : IPushDcMonthsSummariesUseCase
{
    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => localDcMonthsSummariesRepository.GetLocalDcMonthsSummaries(args.UserId)
            .Where(summary => summary.IsAuthentic()
                && (summary.Result.IsDirty || summary.UserReward is null or { IsDirty: true })),
        rows => remoteDcMonthsSummariesRepository.AddOrUpdateRemoteDcMonthsSummaries(args.UserId, rows.Select(CreateRemoteSummary)),
        localDcMonthsSummariesRepository.ConfirmPushedLocalDcMonthsSummaries,
        () => NBLog.LogMessage("Nothing to push: all DC summaries are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC summaries error: {exception}!"));

    private static RemoteDcMonthSummary CreateRemoteSummary(LocalDcMonthSummary summary) =>
        new(summary.Result.DcMonthResult, IsRewardTaken: summary.UserReward is not null, IsDirty: false);
}
