/*
 * Lists the columns for a result's values, one property to a row: a result with three properties
 * takes three rows.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_RESULTS_STATISTICS and its columns.</summary>
public static class GamesResultsStatisticsScheme
{
    public const string TableName = "GAMES_RESULTS_STATISTICS";

    public const string UserId = "USER_ID";
    public const string GameResultId = "GAME_RESULT_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    public const string GamePropertyValue = "GAME_PROPERTY_VALUE";
}
