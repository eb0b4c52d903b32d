/*
 * Spells the statistics table's SQL names once, as constants. USER_ID, TOKEN and IS_DIRTY are also
 * columns of WALLETS, so a query that joins the two must qualify them.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table USERS_GAMES_STATISTICS and its columns.</summary>
public static class UsersGamesStatisticsScheme
{
    public const string TableName = "USERS_GAMES_STATISTICS";

    public const string UserId = "USER_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    public const string GameId = "GAME_ID";
    public const string GamePropertyValue = "GAME_PROPERTY_VALUE";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
