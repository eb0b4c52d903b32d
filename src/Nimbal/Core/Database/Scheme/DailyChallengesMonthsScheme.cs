namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_MONTHS and its columns.</summary>
public static class DailyChallengesMonthsScheme
{
    public const string TableName = "DAILY_CHALLENGES_MONTHS";

    public const string Id = "ID";
    public const string RewardCatalogItemId = "REWARD_CATALOG_ITEM_ID";
}
