using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The game's door to the tournaments. What cannot be read answers as an error, as nothing or as an empty list.</summary>
public interface IZandleTournamentsRepository
{
    /// <summary>Raised when a season that has ended was dealt with and its rewards were granted.</summary>
    event EventHandler OnReceiveRewards;

    /// <summary>Raised after statistics were saved through any instance.</summary>
    event EventHandler StatisticsSaved;

    /// <summary>Testers play in a tournament of their own.</summary>
    bool IsSandboxTournamentEnabled { get; set; }

    /// <summary>The tournament that is running or announced.</summary>
    Task<ZandleTournamentResult> GetAvailableTournament(LoadingMode loadingMode);

    /// <summary>What the signed-in player did in a season.</summary>
    Task<ZandleTournamentPlayerProfile?> GetTournamentPlayerProfile(string tournamentId, string seasonId, LoadingMode loadingMode);

    Task<ZandleTournamentLeaderboardResult> GetTournamentLeaderboard(
        ZandleTournamentLeaderboardProperties properties, LoadingMode loadingMode);

    /// <summary>What the signed-in player won in the seasons whose result is in that state.</summary>
    Task<List<ZandleTournamentPlayerReward>> GetTournamentPlayerRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode);

    /// <summary>The signed-in player's results in that state, each as often as it won something, but at least once.</summary>
    Task<List<ZandleTournamentPlayerResultReward>> GetTournamentPlayerResultRewards(
        ZandleTournamentPlayerResultState state, LoadingMode loadingMode);

    /// <summary>Registers the player in the tournament and adds one game's statistics.</summary>
    /// <remarks>Fails when they could not be added: the caller keeps them for the next time.</remarks>
    Task SaveTournamentGameStatistics(string tournamentId, GameStatistics gameStatistics);

    /// <summary>Fills the testers' tournament with made-up players.</summary>
    Task AddTestPlayersToTournament(string tournamentId, int amount);

    /// <summary>Starts to grant the rewards of seasons that have ended.</summary>
    void ProcessTournamentPlayerResults();

    /// <summary>Remembers that the player has seen these results.</summary>
    void AcknowledgeTournamentPlayerResults(IReadOnlyCollection<ZandleTournamentPlayerResult> results);

    /// <summary>The tournament's texts in the player's language. Fails for one that the game does not know.</summary>
    ZandleTournamentInfo GetTournamentInfo(string tournamentId);

    TournamentPlayerLastPositionData GetTournamentPlayerLastPositionData();

    void SetTournamentPlayerLastPositionData(TournamentPlayerLastPositionData data);
}
