/*
 * Refreshes the player's tournament, its players and the league from the server, and turns any
 * exception into a logged warning and Error.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="ISyncTournamentDataFunction"/>
public sealed class SyncTournamentDataFunction(ITournamentsRepository tournamentsRepository, ILeaguesRepository leaguesRepository)
    : ISyncTournamentDataFunction
{
    public SyncTournamentDataFunction() : this(new TournamentsRepository(), new LeaguesRepository())
    {
    }

    public async Task<OperationResult> Execute(TournamentClass tournamentClass)
    {
        try
        {
            // This must finish first, since the players are requested by the tournament's id.
            var info = await tournamentsRepository.GetPlayerTournamentInfo(LoadingMode.Remote, tournamentClass);
            // Started without await so that it overlaps with the loading of the players.
            var league = leaguesRepository.GetPlayerLeagueInfo(LoadingMode.Remote);
            if (info is not null)
                await tournamentsRepository.GetTournamentPlayers(LoadingMode.Remote, info.Tournament.Id);
            // Reached also when there is no tournament, which still ends in Success.
            await league;
            return OperationResult.Success;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return OperationResult.Error;
        }
    }
}
