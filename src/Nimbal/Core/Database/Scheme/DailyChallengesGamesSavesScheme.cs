/*
 * Lists the columns for saved games that belong to a user's challenge day, where GAMES_SAVES has a
 * user and a save id.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_GAMES_SAVES and its columns.</summary>
public static class DailyChallengesGamesSavesScheme
{
    public const string TableName = "DAILY_CHALLENGES_GAMES_SAVES";

    /// <summary>
    /// The prefix is part of the column name; USER_ID from a neighbouring scheme would not match.
    /// </summary>
    public const string DailyChallengeDayResultUserId = "DAILY_CHALLENGE_DAY_RESULT_USER_ID";
    public const string DailyChallengeDayResultDayTimestamp = "DAILY_CHALLENGE_DAY_RESULT_DAY_TIMESTAMP";
    public const string GameId = "GAME_ID";
    public const string Token = "TOKEN";
    public const string Data = "DATA";
    public const string IsDirty = "IS_DIRTY";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
}
