/*
 * Holds a subquery and the arguments for its placeholders, which the leaderboard and reward
 * repositories put inside IN (...).
 */
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>Finds the tournaments in which a user has a result that waits for something.</summary>
internal static class TournamentsPlayersResults
{
    /// <summary>
    /// Has no semicolon because it is embedded in another statement. The join makes both states
    /// apply to the same season.
    /// </summary>
    public const string SelectTournaments =
        """
        SELECT RESULTS.TOURNAMENT_ID FROM TOURNAMENTS_PLAYERS_RESULTS RESULTS
        INNER JOIN TOURNAMENTS_SEASONS SEASONS ON SEASONS.ID = RESULTS.TOURNAMENT_SEASON_ID
        WHERE USER_ID = ? AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ? AND TOURNAMENT_SEASON_STATE_ID = ?
        """;

    /// <summary>
    /// The order has to follow the placeholders of SelectTournaments: user, result state, season
    /// state.
    /// </summary>
    public static object?[] GetArguments(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState) =>
    [
        userId,
        TournamentEntryTexts.PlayerResultStates.GetText(playerResultState),
        TournamentEntryTexts.SeasonStates.GetText(seasonState),
    ];
}
