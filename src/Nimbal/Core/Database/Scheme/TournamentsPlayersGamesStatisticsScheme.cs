/*
 * Lists the columns for a player's values in a season, one game property to a row. The user,
 * tournament and season columns are spelled as in TOURNAMENTS_PLAYERS, so a join has to qualify
 * them.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PLAYERS_GAMES_STATISTICS and its columns.</summary>
public static class TournamentsPlayersGamesStatisticsScheme
{
    public const string TableName = "TOURNAMENTS_PLAYERS_GAMES_STATISTICS";

    public const string UserId = "USER_ID";
    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentSeasonId = "TOURNAMENT_SEASON_ID";
    public const string GameId = "GAME_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    public const string GamePropertyValue = "GAME_PROPERTY_VALUE";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
