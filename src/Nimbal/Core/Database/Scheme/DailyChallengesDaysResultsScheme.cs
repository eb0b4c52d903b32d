/*
 * Lists the columns for a user's progress on a day. USER_ID and DAY_TIMESTAMP return in
 * DAILY_CHALLENGES_GAMES_SAVES with a prefix, so a rename here concerns that scheme too.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_DAYS_RESULTS and its columns.</summary>
public static class DailyChallengesDaysResultsScheme
{
    public const string TableName = "DAILY_CHALLENGES_DAYS_RESULTS";

    public const string UserId = "USER_ID";
    public const string DayTimestamp = "DAY_TIMESTAMP";
    public const string Progress = "PROGRESS";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
