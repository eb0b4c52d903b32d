using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Tournaments;

/// <summary>Tournaments, their seasons and rewards. An empty user id stands for the device's own player.</summary>
public interface ITournamentsService
{
    event EventHandler OnTournamentPlayerRewardsGranted;

    Task<Tournament> GetTournament(string tournamentId, DataSource dataSource);

    TournamentInfo GetTournamentInfo(string tournamentId, string? language);

    IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId);

    IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId, string gameId, string gamePropertyId);

    Task<IReadOnlyList<TournamentPlayerReward>> GetTournamentPlayerRewards(DataSource dataSource, string? userId = null);

    Task<IReadOnlyList<TournamentPlayerReward>> GetTournamentPlayerRewards(
        TournamentPlayerResultState state, DataSource dataSource, string? userId = null);

    Task<IReadOnlyList<TournamentPlayerResultReward>> GetTournamentPlayerResultRewards(
        TournamentPlayerResultState state, DataSource dataSource, string? userId = null);

    Task<TournamentPlayerProfile?> GetTournamentPlayerProfile(
        string tournamentId, string seasonId, DataSource dataSource, string? userId = null);

    Task<IReadOnlyList<TournamentLeaderboardPlayer>> GetTournamentLeaderboard(
        GetTournamentLeaderboardArgs args, DataSource dataSource);

    Task RegisterPlayerInTournament(string tournamentId);

    Task SaveTournamentGameStatistics(
        string tournamentId, string gameId, IReadOnlyList<GamePropertyValue> gameStatistics);

    /// <summary>Starts to grant the rewards of completed seasons and returns at once.</summary>
    void ProcessTournamentPlayerResults();

    /// <summary>Remembers that the player has seen the results of those seasons; without any, of all.</summary>
    void AcknowledgeTournamentPlayerResults(string? userId = null, IReadOnlyCollection<string>? seasonIds = null);

    /// <summary>Fills the running season with made-up players, for trying things out.</summary>
    Task AddTestPlayersToTournament(string tournamentId, int amount);
}
