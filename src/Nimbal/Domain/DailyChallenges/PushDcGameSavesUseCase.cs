/*
 * Pushes the unsent saved games of days to the cloud, queued and driven by LocalRows.Push in the
 * same way as the results of days. Saves and results share one remote repository but are sent by
 * separate calls and confirmed in separate local tables. The pull therefore brings whole days, and
 * PulledDcDays may update local results as well as saves.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.DailyChallenges.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>Sends the days' saved games that the cloud does not have yet; -1 when it failed.</summary>
public interface IPushDcGameSavesUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc />
public sealed class PushDcGameSavesUseCase(
    ILocalDcGamesSavesRepository localDcGamesSavesRepository,
    IRemoteDcDaysResultsRepository remoteDcDaysResultsRepository,
    PulledDcDays pulledDays)
    : IPushDcGameSavesUseCase
{
    /// <summary>
    /// Belongs to this instance, so it orders only the calls made on this same object, and not
    /// those of the push of results.
    /// </summary>
    private readonly PushQueue _queue = new();

    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => FindUnsent(args.UserId),
        rows => remoteDcDaysResultsRepository.AddOrUpdateRemoteDcGamesSaves(args.UserId, rows.Select(row => row.DcGameSave)),
        localDcGamesSavesRepository.ConfirmPushedLocalDcGamesSaves,
        () => NBLog.LogMessage("Noting to push: all DC games saves are clean!"),
        exception => NBLog.LogPublicWarning($"Push DC games saves error: {exception}!"),
        pull: () => PullDays(args.UserId)));

    /// <summary>
    /// Evaluated anew at each call, so it reflects what a pull or a confirmation has changed in the
    /// meantime.
    /// </summary>
    private IEnumerable<LocalDcGameSave> FindUnsent(string userId) =>
        localDcGamesSavesRepository.GetDirtyLocalDcGamesSaves(userId).Where(LocalDcGameSaveAuthenticator.IsAuthentic);

    /// <summary>
    /// The range comes from the unsent saves alone and must not be empty, or Min throws.
    /// </summary>
    private async Task PullDays(string userId)
    {
        var days = FindUnsent(userId).Select(row => row.DcGameSave.DayTimestamp).ToList();
        pulledDays.Store(userId, await remoteDcDaysResultsRepository.GetRemoteDcDaysResults(userId, days.Min(), days.Max()));
    }
}
