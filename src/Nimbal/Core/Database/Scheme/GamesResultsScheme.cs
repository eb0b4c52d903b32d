/*
 * Lists the columns that identify and date a result; its values have their own table,
 * GAMES_RESULTS_STATISTICS, where RESULT_ID is called GAME_RESULT_ID.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_RESULTS and its columns.</summary>
public static class GamesResultsScheme
{
    public const string TableName = "GAMES_RESULTS";

    public const string UserId = "USER_ID";
    public const string ResultId = "RESULT_ID";
    public const string GameId = "GAME_ID";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
}
