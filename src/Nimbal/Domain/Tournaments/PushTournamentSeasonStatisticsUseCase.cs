using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose statistics of which season are pushed.</summary>
public readonly record struct PushTournamentSeasonStatisticsUseCaseArgs(
    string UserId, string TournamentId, string TournamentSeasonId);

/// <summary>Sends the season statistics that the cloud does not have yet; false when it failed.</summary>
public interface IPushTournamentSeasonStatisticsUseCase : IAsyncCommand<bool, PushTournamentSeasonStatisticsUseCaseArgs>;

/// <inheritdoc cref="IPushTournamentSeasonStatisticsUseCase"/>
public sealed class PushTournamentSeasonStatisticsUseCase(
    ILocalTournamentsPlayersGamesStatisticsRepository localStatistics,
    IRemoteTournamentsPlayersGamesStatisticsRepository remoteStatistics)
    : IPushTournamentSeasonStatisticsUseCase
{
    public async Task<bool> Execute(PushTournamentSeasonStatisticsUseCaseArgs args) => await LocalRows.Push(
        () => localStatistics.Get(args.UserId, args.TournamentId, args.TournamentSeasonId)
            .Where(row => row.IsDirty && LocalTournamentPlayerGameStatisticsItemAuthenticator.IsAuthentic(row)),
        rows => remoteStatistics.CreateOrUpdateRemoteTournamentPlayerGameStatistics(
            args.UserId,
            args.TournamentSeasonId,
            rows.Select(row => row.TournamentPlayerGameStatisticsItem.StatisticsItem)),
        localStatistics.ConfirmPushed,
        () => NBLog.LogMessage("Nothing to push: all season statistics are clean!"),
        NBLog.LogPublicWarning) == 0;
}
