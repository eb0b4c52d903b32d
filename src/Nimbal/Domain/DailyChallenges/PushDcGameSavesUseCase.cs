using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the days' saved games that the cloud does not have yet; -1 when it failed.</summary>
public interface IPushDcGameSavesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcGameSavesUseCase(
    ILocalDcGamesSavesRepository localDcGamesSavesRepository,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository)
    : IPushDcGameSavesUseCase
{
    private readonly ILocalDcGamesSavesRepository _localGameSaves = localDcGamesSavesRepository;
    private readonly IRemoteDcDaysResultsRepository _remoteResults = remoteDcDaysResultsRepository;

    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => _localGameSaves.GetDirtyLocalDcGamesSaves(args.UserId).Where(LocalDcGameSaveAuthenticator.IsAuthentic),
        rows => _remoteResults.AddOrUpdateRemoteDcGamesSaves(args.UserId, rows.Select(row => row.DcGameSave)),
        _localGameSaves.ConfirmPushedLocalDcGamesSaves,
        () => NBLog.LogMessage("Noting to push: all DC games saves are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC games saves error: {exception}!"));
}
