/*
 * Lists the columns for a reward given to a player in a season. The reward columns are spelled as
 * in TOURNAMENTS_LEADERBOARDS_REWARDS, so a query over both has to qualify them.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PLAYERS_REWARDS and its columns.</summary>
public static class TournamentsPlayersRewardsScheme
{
    public const string TableName = "TOURNAMENTS_PLAYERS_REWARDS";

    public const string UserId = "USER_ID";
    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentSeasonId = "TOURNAMENT_SEASON_ID";
    public const string GameId = "GAME_ID";
    public const string GamePropertyId = "GAME_PROPERTY_ID";
    public const string RewardTypeId = "REWARD_TYPE_ID";
    public const string RewardCatalogItemId = "REWARD_CATALOG_ITEM_ID";
    public const string RewardCurrencyId = "REWARD_CURRENCY_ID";
    public const string Amount = "AMOUNT";
    /// <summary>
    /// Holds a single place, where the leaderboard's reward has a span: START_PLACE 1 and END_PLACE
    /// 3 cover place 2.
    /// </summary>
    public const string Place = "PLACE";
    public const string ReceivedAt = "RECEIVED_AT";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
