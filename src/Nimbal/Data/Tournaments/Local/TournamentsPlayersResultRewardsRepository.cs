/*
 * Reads a user's season results in a given state from the local database, each paired with a
 * reward if there is one. A single query joins results, rewards, catalog items and currencies, and
 * TournamentRows.ReadResultReward splits each row into the two records.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>Seasons' results with what they won.</summary>
public interface ITournamentsPlayersResultRewardsRepository
{
    /// <summary>Each result once for every reward, or once without any.</summary>
    IReadOnlyList<TournamentPlayerResultReward> GetTournamentPlayerResultRewards(string userId, TournamentPlayerResultState state);
}

/// <inheritdoc cref="ITournamentsPlayersResultRewardsRepository"/>
public sealed class TournamentsPlayersResultRewardsRepository(IDatabase database) : ITournamentsPlayersResultRewardsRepository
{
    private static readonly Mapper<ICursor, TournamentPlayerResultReward> s_resultReward = new(TournamentRows.ReadResultReward);

    /// <summary>
    /// A result with three rewards gives three rows; one without gives a single row whose reward is
    /// null. The join compares the user as well as the season, or other players' rewards of that
    /// season would come along. The ids that both tables have are taken from RESULTS, as those of
    /// REWARDS are NULL when nothing was won.
    /// </summary>
    public IReadOnlyList<TournamentPlayerResultReward> GetTournamentPlayerResultRewards(
        string userId, TournamentPlayerResultState state) => database.Fetch(
        """
        SELECT RESULTS.*, GAME_ID, GAME_PROPERTY_ID, REWARD_TYPE_ID, REWARD_CATALOG_ITEM_ID, REWARD_CURRENCY_ID,
            AMOUNT, PLACE, RECEIVED_AT, PATH, CLASS, FAMILY, START_AMOUNT
        FROM TOURNAMENTS_PLAYERS_RESULTS RESULTS
        LEFT JOIN TOURNAMENTS_PLAYERS_REWARDS REWARDS
            ON REWARDS.TOURNAMENT_SEASON_ID = RESULTS.TOURNAMENT_SEASON_ID AND REWARDS.USER_ID = RESULTS.USER_ID
        LEFT JOIN CATALOG_ITEMS ON CATALOG_ITEMS.ID = REWARD_CATALOG_ITEM_ID
        LEFT JOIN CURRENCIES ON CURRENCIES.ID = REWARD_CURRENCY_ID
        WHERE RESULTS.USER_ID = ? AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ?;
        """,
        s_resultReward, userId, TournamentEntryTexts.PlayerResultStates.GetText(state));
}
