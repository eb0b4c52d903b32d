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
    private readonly ILocalDcDaysResultsRepository _localResults = localDcDaysResultsRepository;
    private readonly IRemoteDcDaysResultsRepository _remoteResults = remoteDcDaysResultsRepository;

    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => _localResults.GetDirtyLocalDcDaysResults(args.UserId).Where(LocalDcDayResultAuthenticator.IsAuthentic),
        rows => _remoteResults.AddOrUpdateRemoteDcDaysResults(args.UserId, rows.Select(row => row.DcDayResult)),
        _localResults.ConfirmPushedLocalDcDaysResults,
        () => NBLog.LogMessage("Nothing to push: all DC days results are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC days results error: {exception}"));
}
