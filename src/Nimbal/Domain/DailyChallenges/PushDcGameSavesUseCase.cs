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
    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => localDcGamesSavesRepository.GetDirtyLocalDcGamesSaves(args.UserId).Where(LocalDcGameSaveAuthenticator.IsAuthentic),
        rows => remoteDcDaysResultsRepository.AddOrUpdateRemoteDcGamesSaves(args.UserId, rows.Select(row => row.DcGameSave)),
        localDcGamesSavesRepository.ConfirmPushedLocalDcGamesSaves,
        () => NBLog.LogMessage("Noting to push: all DC games saves are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC games saves error: {exception}!"));
}
