using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose results are pushed, and whether the server's clock gives their time of creation.</summary>
public readonly record struct PushTournamentPlayerResultsUseCaseArgs(string UserId, bool InvalidateCreatedAt);

/// <summary>Sends the results that the cloud does not have yet; false when it failed.</summary>
public interface IPushTournamentPlayerResultsUseCase : IAsyncCommand<bool, PushTournamentPlayerResultsUseCaseArgs>;

/// <inheritdoc cref="IPushTournamentPlayerResultsUseCase"/>
public sealed class PushTournamentPlayerResultsUseCase(
    ILocalTournamentsPlayersResultsRepository localResults, IRemoteTournamentsPlayersResultsRepository remoteResults)
    : IPushTournamentPlayerResultsUseCase
{
    public async Task<bool> Execute(PushTournamentPlayerResultsUseCaseArgs args) => await LocalRows.Push(
        () => localResults.GetLocalTournamentPlayerResults(args.UserId, isDirty: true)
            .Where(LocalTournamentPlayerResultAuthenticator.IsAuthentic),
        rows => remoteResults.CreateOrUpdateRemoteTournamentPlayerResults(
            rows.Select(row => row.Result), args.InvalidateCreatedAt),
        localResults.ConfirmPushed,
        () => NBLog.LogMessage("Nothing to push: all tournaments results are clean!"),
        NBLog.LogPublicWarning) == 0;
}
