/*
 * Lists the columns that tie a reward to a span of places on a leaderboard, named by tournament,
 * game and property.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_LEADERBOARDS_REWARDS and its columns.</summary>
public static class TournamentsLeaderboardsRewardsScheme
{
    public const string TableName = "TOURNAMENTS_LEADERBOARDS_REWARDS";

    public const string TournamentId = "TOURNAMENT_ID";
    public const string GameId = "GAME_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    /// <summary>
    /// Takes an id of RewardsTypesScheme; catalog_item and currency each have a column of their own
    /// below.
    /// </summary>
    public const string RewardTypeId = "REWARD_TYPE_ID";
    public const string RewardCatalogItemId = "REWARD_CATALOG_ITEM_ID";
    public const string RewardCurrencyId = "REWARD_CURRENCY_ID";
    public const string StartPlace = "START_PLACE";
    public const string EndPlace = "END_PLACE";
    public const string Amount = "AMOUNT";
}
