/*
 * Stores tournament results locally, each marked dirty, and with a computed token only when the
 * caller asks for one.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>The results to store.</summary>
public readonly record struct SaveTournamentPlayerResultsUseCaseArgs(
    IReadOnlyList<TournamentPlayerResult> TournamentPlayerResults, bool EncryptWithToken);

/// <summary>Stores results for the next push.</summary>
public interface ISaveTournamentPlayerResultsUseCase : ICommand<int, SaveTournamentPlayerResultsUseCaseArgs>;

/// <inheritdoc cref="ISaveTournamentPlayerResultsUseCase"/>
public sealed class SaveTournamentPlayerResultsUseCase(ILocalTournamentsPlayersResultsRepository localResults)
    : ISaveTournamentPlayerResultsUseCase
{
    public int Execute(SaveTournamentPlayerResultsUseCaseArgs args)
    {
        // The token is computed from the same result that goes into the row. Select is lazy, so
        // tokens are made while the repository walks through the results, and an empty list gives
        // no rows.
        localResults.AddOrUpdate(args.TournamentPlayerResults.Select(result => new LocalTournamentPlayerResult(
            result,
            args.EncryptWithToken ? LocalTournamentPlayerResultAuthenticator.CreateToken(result) : string.Empty,
            IsDirty: true)));
        return 0;
    }
}
