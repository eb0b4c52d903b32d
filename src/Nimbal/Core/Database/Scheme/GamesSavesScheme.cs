/*
 * Lists the columns for saved games. Unlike DAILY_CHALLENGES_GAMES_SAVES, the table has a SAVE_ID
 * and a plain USER_ID here, and no IS_DIRTY.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_SAVES and its columns.</summary>
public static class GamesSavesScheme
{
    public const string TableName = "GAMES_SAVES";

    public const string UserId = "USER_ID";
    public const string SaveId = "SAVE_ID";
    public const string GameId = "GAME_ID";
    public const string Data = "DATA";
    public const string Token = "TOKEN";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
}
