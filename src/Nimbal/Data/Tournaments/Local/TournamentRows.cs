/*
 * Turns rows of the local database into tournament records for the repositories of this namespace.
 * Readers take columns by name from the current row, so a query must supply what its reader asks
 * for under that exact name, joined or aliased where needed. Stored texts become enum values
 * through TournamentEntryTexts. The readers build on each other: private ones give the plain
 * records, and others add what goes with them, such as the token and the dirty mark.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>Reads the tournaments' records from the rows of the local database.</summary>
internal static class TournamentRows
{
    private static readonly EntryValueDeserializer s_deserializer = new();
    private static readonly PropertyTypeFromEntryIdMapper s_propertyTypes = new();

    /// <summary>
    /// Two ids share the row: TOURNAMENT_ID is the tournament's and ID the season's. When the outer
    /// join finds no season, ID reads as empty and the tournament gets null instead of a season
    /// with blank fields.
    /// </summary>
    public static Tournament ReadTournament(ICursor row) => new(
        row.GetString("TOURNAMENT_ID"),
        row.GetString("CLASS"),
        row.GetString("FAMILY"),
        row.GetBool("IS_ACTIVE"),
        row.GetString("ID").Length == 0 ? null : ReadSeason(row));

    public static TournamentInfo ReadInfo(ICursor row) => new(
        row.GetString("TOURNAMENT_ID"),
        row.GetString("NAME"),
        row.GetString("DESCRIPTION"),
        row.GetString("ANNOUNCE"),
        row.GetString("COVER"),
        row.GetString("ICON"),
        row.GetInt("PRIORITY"));

    /// <summary>
    /// The announce time comes before the duration here, while TournamentsSchedulesRepository
    /// writes them the other way round. Both are read as ints, so the compiler would not notice a
    /// swap.
    /// </summary>
    public static TournamentSchedule ReadSchedule(ICursor row) => new(
        row.GetString("TOURNAMENT_ID"),
        row.GetBool("IS_ACTIVE"),
        row.GetLong("START_DATE"),
        TournamentEntryTexts.Periods.GetValue(row.GetString("TOURNAMENT_PERIOD_ID")),
        TournamentEntryTexts.SeasonDurationTypes.GetValue(row.GetString("TOURNAMENT_SEASON_DURATION_TYPE_ID")),
        row.GetInt("SEASON_ANNOUNCE_TIME"),
        row.GetInt("SEASON_DURATION"),
        row.GetInt("SEASON_GROUP_TIME_OFFSET"));

    /// <summary>
    /// Serves plain season rows as well as the joined row of ReadTournament, which is why that
    /// query has to name the season's columns ID and START_DATE.
    /// </summary>
    public static TournamentSeason ReadSeason(ICursor row) => new(
        row.GetString("ID"),
        row.GetInt("SEASON_INDEX"),
        row.GetString("TOURNAMENT_ID"),
        TournamentEntryTexts.SeasonStates.GetValue(row.GetString("TOURNAMENT_SEASON_STATE_ID")),
        row.GetInt("GROUP_TIME_OFFSET"),
        row.GetLong("ANNOUNCE_DATE"),
        row.GetLong("START_DATE"),
        row.GetLong("END_DATE"));

    public static TournamentLeaderboard ReadLeaderboard(ICursor row) => new(
        row.GetString("TOURNAMENT_ID"),
        row.GetString("GAME_ID"),
        row.GetString("GAME_PROPERTY_ID"),
        TournamentEntryTexts.SortingOrders.GetValue(row.GetString("TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID")),
        row.GetInt("SIZE"));

    /// <summary>
    /// Needs the columns of the catalog and currency joins besides the reward's own, because
    /// ReadRewardItself reads them.
    /// </summary>
    public static TournamentReward ReadReward(ICursor row) => new(
        row.GetString("TOURNAMENT_ID"),
        row.GetString("GAME_ID"),
        row.GetString("GAME_PROPERTY_ID"),
        new(row.GetInt("START_PLACE"), row.GetInt("END_PLACE")),
        ReadRewardItself(row));

    public static LocalTournamentPlayer ReadPlayer(ICursor row) => new(ReadTournamentPlayer(row), row.GetBool("IS_DIRTY"));

    public static LocalTournamentPlayerGameStatisticsItem ReadStatisticsItem(ICursor row)
    {
        // The value is stored as text beside the id of its type. The type has to be mapped first,
        // since the text 10 alone does not tell whether it is a number or a string.
        var value = s_deserializer.Deserialize(
            row.GetString("GAME_PROPERTY_VALUE"), s_propertyTypes.Map(row.GetString("GAME_PROPERTY_TYPE_ID")));
        return new(
            new(
                new(row.GetString("USER_ID"), row.GetString("GAME_ID"), new(row.GetString("GAME_PROPERTY_ID"), value)),
                row.GetString("TOURNAMENT_ID"),
                row.GetString("TOURNAMENT_SEASON_ID")),
            row.GetString("TOKEN"),
            row.GetBool("IS_DIRTY"));
    }

    /// <summary>
    /// One joined row fills both halves, so the player and the statistics item share the same user,
    /// tournament and season ids.
    /// </summary>
    public static LocalTournamentPlayerGameStatisticsResult ReadStatisticsResult(ICursor row) =>
        new(ReadTournamentPlayer(row), ReadStatisticsItem(row));

    public static LocalTournamentPlayerResult ReadPlayerResult(ICursor row) =>
        new(ReadPlayerResultItself(row), row.GetString("TOKEN"), row.GetBool("IS_DIRTY"));

    /// <summary>
    /// The dirty mark comes before the token here, the reverse of ReadPlayerResult; the two records
    /// take them in different orders.
    /// </summary>
    public static LocalTournamentPlayerReward ReadPlayerReward(ICursor row) =>
        new(ReadPlayerRewardItself(row), row.GetBool("IS_DIRTY"), row.GetString("TOKEN"));

    /// <summary>
    /// REWARD_TYPE_ID tells whether the outer join found a reward. The item or currency id would
    /// not do for this test, as a reward can lack either. A reward that was found takes its user,
    /// tournament and season ids from the same columns as the result.
    /// </summary>
    public static TournamentPlayerResultReward ReadResultReward(ICursor row) =>
        new(ReadPlayerResultItself(row), row.GetString("REWARD_TYPE_ID").Length == 0 ? null : ReadPlayerRewardItself(row));

    private static TournamentPlayer ReadTournamentPlayer(ICursor row) => new(
        new(row.GetString("USER_ID"), row.GetString("NAME"), row.GetString("AVATAR"), row.GetString("COUNTRY")),
        row.GetLong("JOINED_AT"),
        row.GetString("TOURNAMENT_ID"),
        row.GetString("TOURNAMENT_SEASON_ID"));

    private static TournamentPlayerResult ReadPlayerResultItself(ICursor row) => new(
        row.GetString("USER_ID"),
        row.GetString("TOURNAMENT_ID"),
        row.GetString("TOURNAMENT_SEASON_ID"),
        TournamentEntryTexts.PlayerResultStates.GetValue(row.GetString("TOURNAMENT_PLAYER_RESULT_STATE_ID")),
        row.GetLong("CREATED_AT"),
        row.GetLong("UPDATED_AT"));

    /// <summary>
    /// Reads neither TOKEN nor IS_DIRTY, because the query behind ReadResultReward does not select
    /// the reward's own; ReadPlayerReward adds them where they are present.
    /// </summary>
    private static TournamentPlayerReward ReadPlayerRewardItself(ICursor row) => new(
        row.GetString("USER_ID"),
        row.GetString("TOURNAMENT_ID"),
        row.GetString("TOURNAMENT_SEASON_ID"),
        row.GetString("GAME_ID"),
        row.GetString("GAME_PROPERTY_ID"),
        row.GetInt("PLACE"),
        ReadRewardItself(row),
        row.GetLong("RECEIVED_AT"));

    /// <summary>
    /// Shared by what the configuration offers and what a player has won. An empty id means no item
    /// or no currency, and the joined columns are then not read. AMOUNT is the reward's,
    /// START_AMOUNT the currency's. CLASS and FAMILY are the catalog item's here but the
    /// tournament's in ReadTournament, so one row cannot serve both readers.
    /// </summary>
    private static Reward ReadRewardItself(ICursor row)
    {
        var itemId = row.GetString("REWARD_CATALOG_ITEM_ID");
        var currencyId = row.GetString("REWARD_CURRENCY_ID");
        return new(
            TournamentEntryTexts.RewardTypes.GetValue(row.GetString("REWARD_TYPE_ID")),
            itemId.Length == 0 ? null : new(itemId, row.GetString("PATH"), row.GetString("CLASS"), row.GetString("FAMILY")),
            currencyId.Length == 0 ? null : new(currencyId, row.GetLong("START_AMOUNT")),
            row.GetInt("AMOUNT"));
    }
}
