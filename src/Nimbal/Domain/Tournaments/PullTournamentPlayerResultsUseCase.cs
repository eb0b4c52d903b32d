/*
 * Brings a user's results from the cloud into the local database. Execute fetches the documents,
 * drops the dirty ones and, in one transaction, adds a stub season for each result before storing
 * the results themselves. Both pushing results and granting rewards rely on it to take over the
 * cloud's state.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Tournaments.Local;
using Kestrova.Nimbal.Data.Tournaments.Remote;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>Whose results are pulled, of which season and in which states; without those, all of them.</summary>
public readonly record struct PullTournamentPlayerResultsUseCaseArgs(
    string UserId,
    string? SeasonId = null,
    IReadOnlyList<TournamentPlayerResultState>? States = null,
    bool EncryptWithToken = false);

/// <summary>Copies the results from the cloud that this device does not know yet, or that another device has dealt with.</summary>
public interface IPullTournamentPlayerResultsUseCase : IAsyncCommand<bool, PullTournamentPlayerResultsUseCaseArgs>;

/// <inheritdoc cref="IPullTournamentPlayerResultsUseCase"/>
public sealed class PullTournamentPlayerResultsUseCase(
    IDatabase database,
    ITournamentsSeasonsRepository seasons,
    ILocalTournamentsPlayersResultsRepository localResults,
    IRemoteTournamentsPlayersResultsRepository remoteResults)
    : IPullTournamentPlayerResultsUseCase
{
    public async Task<bool> Execute(PullTournamentPlayerResultsUseCaseArgs args)
    {
        var documents = await remoteResults.GetRemoteTournamentPlayerResults(new(args.UserId, args.SeasonId, args.States));
        var results = documents
            .Where(document => !document.IsDirty)
            .Select(document => document.TournamentPlayerResult)
            .ToList();
        database.InTransaction(() =>
        {
            // Seasons go in before the results that refer to them, as this device may never have
            // pulled them.
            seasons.AddOrIgnore(results.Select(CreateStubSeason));
            // A token is created only if the caller asks for it. Rows are stored as not dirty
            // because they came from the cloud and needn't be pushed back.
            localResults.AddOrSettle(results.Select(result => new LocalTournamentPlayerResult(
                result,
                args.EncryptWithToken ? LocalTournamentPlayerResultAuthenticator.CreateToken(result) : string.Empty,
                IsDirty: false)));
        });
        // Also true when nothing was found; a failure shows as an exception.
        return true;
    }

    /// <summary>
    /// A processed or confirmed result implies that its season is over, so the stub is Completed.
    /// Any other state says too little about the season, which is then Unknown.
    /// </summary>
    private static TournamentSeason CreateStubSeason(TournamentPlayerResult result) => StubSeasons.Create(
        result.TournamentSeasonId,
        result.TournamentId,
        result.State is TournamentPlayerResultState.Processed or TournamentPlayerResultState.Confirmed
            ? TournamentSeasonState.Completed
            : TournamentSeasonState.Unknown);
}
