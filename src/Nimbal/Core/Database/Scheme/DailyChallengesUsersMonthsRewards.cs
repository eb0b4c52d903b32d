/*
 * Lists columns for a user and a month but none for the rewarded item, which
 * DAILY_CHALLENGES_MONTHS names in REWARD_CATALOG_ITEM_ID.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_USERS_MONTHS_REWARDS and its columns.</summary>
public static class DailyChallengesUsersMonthsRewards
{
    public const string TableName = "DAILY_CHALLENGES_USERS_MONTHS_REWARDS";

    public const string UserId = "USER_ID";
    public const string MonthTimestamp = "MONTH_TIMESTAMP";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
