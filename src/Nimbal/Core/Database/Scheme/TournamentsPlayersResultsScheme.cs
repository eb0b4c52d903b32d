/*
 * Lists the columns for a player's result in a season; the values behind it stand in
 * TOURNAMENTS_PLAYERS_GAMES_STATISTICS.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PLAYERS_RESULTS and its columns.</summary>
public static class TournamentsPlayersResultsScheme
{
    public const string TableName = "TOURNAMENTS_PLAYERS_RESULTS";

    public const string UserId = "USER_ID";
    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentSeasonId = "TOURNAMENT_SEASON_ID";
    /// <summary>
    /// Takes an id of TournamentsPlayersResultsStatesScheme, which has failed and unknown beyond
    /// the three states of UserTournamentSeasonResultStates.
    /// </summary>
    public const string TournamentPlayerResultStateId = "TOURNAMENT_PLAYER_RESULT_STATE_ID";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
