using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose results are pushed, and whether the server's clock gives their time of creation.</summary>
public readonly record struct PushTournamentPlayerResultsUseCaseArgs(string UserId, bool InvalidateCreatedAt);

/// <summary>Sends the results that the cloud does not have yet; false when it failed.</summary>
public interface IPushTournamentPlayerResultsUseCase : IAsyncCommand<bool, PushTournamentPlayerResultsUseCaseArgs>;

/// <inheritdoc cref="IPushTournamentPlayerResultsUseCase"/>
/// <remarks>What another device has dealt with meanwhile is not begun anew.</remarks>
public sealed class PushTournamentPlayerResultsUseCase(
    ILocalTournamentsPlayersResultsRepository localResults,
    IRemoteTournamentsPlayersResultsRepository remoteResults,
    IPullTournamentPlayerResultsUseCase pullResults)
    : IPushTournamentPlayerResultsUseCase
{
    private readonly PushQueue _queue = new();

    public async Task<bool> Execute(PushTournamentPlayerResultsUseCaseArgs args) => await _queue.Run(args, () => LocalRows.Push(
        () => FindUnsent(args.UserId),
        rows => remoteResults.CreateOrUpdateRemoteTournamentPlayerResults(
            rows.Select(row => row.Result), args.InvalidateCreatedAt),
        localResults.ConfirmPushed,
        () => NBLog.LogMessage("Nothing to push: all tournaments results are clean!"),
        NBLog.LogPublicWarning,
        pull: () => pullResults.Execute(new(args.UserId, EncryptWithToken: true)))) == 0;

    private IEnumerable<LocalTournamentPlayerResult> FindUnsent(string userId) =>
        localResults.GetLocalTournamentPlayerResults(userId, isDirty: true).Where(LocalTournamentPlayerResultAuthenticator.IsAuthentic);
}
