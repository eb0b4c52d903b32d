using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The tournaments that every game counts in.</summary>
public interface ITournamentsRepository
{
    /// <summary>Tells whether the player now takes part. Never fails.</summary>
    Task<bool> RegisterPlayerInTournaments();

    Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass);

    /// <summary>In the order of their places.</summary>
    Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId);
}
