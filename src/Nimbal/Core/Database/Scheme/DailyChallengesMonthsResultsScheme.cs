/*
 * Lists the columns for a user's challenge month: its state, three day counters and its timestamp,
 * beside the id of the month.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_MONTHS_RESULTS and its columns.</summary>
public static class DailyChallengesMonthsResultsScheme
{
    public const string TableName = "DAILY_CHALLENGES_MONTHS_RESULTS";

    public const string UserId = "USER_ID";
    public const string DailyChallengeMonthId = "DAILY_CHALLENGE_MONTH_ID";
    /// <summary>
    /// Corresponds by name to ID in DAILY_CHALLENGES_MONTHS_STATES, whose fixed rows are
    /// in_progress, completed and none.
    /// </summary>
    public const string DailyChallengeMonthStateId = "DAILY_CHALLENGE_MONTH_STATE_ID";
    public const string DaysTotal = "DAYS_TOTAL";
    public const string DaysInProgress = "DAYS_IN_PROGRESS";
    public const string DaysCompleted = "DAYS_COMPLETED";
    public const string MonthTimestamp = "MONTH_TIMESTAMP";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
