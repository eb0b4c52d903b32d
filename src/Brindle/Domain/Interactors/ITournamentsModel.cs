using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The tournaments in which every game counts.</summary>
public interface ITournamentsModel
{
    /// <summary>None when no tournament of that class is known.</summary>
    Task<PlayerTournamentInfo?> GetPlayerTournamentInfo(LoadingMode loadingMode, TournamentClass tournamentClass);

    Task<List<TournamentPlayer>> GetTournamentPlayers(LoadingMode loadingMode, string tournamentId);
}
