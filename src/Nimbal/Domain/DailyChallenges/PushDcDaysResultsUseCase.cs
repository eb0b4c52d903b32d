using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the days that the cloud does not have yet; -1 when it failed.</summary>
public interface IPushDcDaysResultsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcDaysResultsUseCase(
    ILocalDcDaysResultsRepository localDcDaysResultsRepository,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository)
    : IPushDcDaysResultsUseCase
{
    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => localDcDaysResultsRepository.GetDirtyLocalDcDaysResults(args.UserId).Where(LocalDcDayResultAuthenticator.IsAuthentic),
        rows => remoteDcDaysResultsRepository.AddOrUpdateRemoteDcDaysResults(args.UserId, rows.Select(row => row.DcDayResult)),
        localDcDaysResultsRepository.ConfirmPushedLocalDcDaysResults,
        () => NBLog.LogMessage("Nothing to push: all DC days results are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC days results error: {exception}"));
}
