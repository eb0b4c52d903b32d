/*
 * Keeps the rewards that a user has won in the local database, together with the marks that tell
 * which rows the cloud still lacks. The three reads share one SELECT and turn its rows into
 * records through TournamentRows. Rows come in through AddOrReplace, which swaps out whole
 * leaderboards in one transaction. To push, a caller reads the dirty seasons, sends them and hands
 * the same records to ConfirmPushed, where their tokens decide which marks may go.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>What players have won.</summary>
public interface ILocalTournamentsPlayersRewardsRepository
{
    IReadOnlyList<LocalTournamentPlayerReward> GetLocalTournamentPlayerRewards(string userId);

    /// <summary>The user's rewards of the seasons whose result is in that state.</summary>
    IReadOnlyList<LocalTournamentPlayerReward> GetLocalTournamentPlayerRewards(
        string userId, TournamentPlayerResultState tournamentPlayerResultState);

    /// <summary>All the user's rewards of the seasons in which at least one has that flag: the cloud gets a season whole.</summary>
    IReadOnlyList<LocalTournamentPlayerReward> GetAllSeasonsLocalTournamentPlayerRewards(string userId, bool isDirty);

    /// <summary>Replaces the rewards of each leaderboard that the given ones belong to.</summary>
    void AddOrReplace(IEnumerable<LocalPlainTournamentPlayerReward> playerRewards);

    /// <summary>Clears the marks of rows that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushed(IEnumerable<LocalTournamentPlayerReward> playerRewards);
}

/// <inheritdoc cref="ILocalTournamentsPlayersRewardsRepository"/>
public sealed class LocalTournamentsPlayersRewardsRepository(IDatabase database) : ILocalTournamentsPlayersRewardsRepository
{
    /// <summary>
    /// Ends inside the WHERE clause, so a query goes on with AND or a semicolon, and the user id is
    /// its first argument. The joins are outer ones because a reward may lack an item or a
    /// currency, and inner joins would drop such a row. PATH, CLASS, FAMILY and START_AMOUNT are
    /// there for TournamentRows.ReadRewardItself.
    /// </summary>
    private const string Select =
        """
        SELECT REWARDS.*, PATH, CLASS, FAMILY, START_AMOUNT FROM TOURNAMENTS_PLAYERS_REWARDS REWARDS
        LEFT JOIN CATALOG_ITEMS ON CATALOG_ITEMS.ID = REWARD_CATALOG_ITEM_ID
        LEFT JOIN CURRENCIES ON CURRENCIES.ID = REWARD_CURRENCY_ID
        WHERE USER_ID = ?
        """;

    private static readonly Mapper<ICursor, LocalTournamentPlayerReward> s_reward = new(TournamentRows.ReadPlayerReward);

    public IReadOnlyList<LocalTournamentPlayerReward> GetLocalTournamentPlayerRewards(string userId) =>
        database.Fetch($"{Select};", s_reward, userId);

    /// <summary>
    /// The user id is passed twice, as the placeholders go by position: once for the rewards, once
    /// for the results in the subquery. Without the second, another player's result in a season
    /// would let this user's rewards of it through.
    /// </summary>
    public IReadOnlyList<LocalTournamentPlayerReward> GetLocalTournamentPlayerRewards(
        string userId, TournamentPlayerResultState tournamentPlayerResultState) => database.Fetch(
        $"""
        {Select} AND TOURNAMENT_SEASON_ID IN (
            SELECT TOURNAMENT_SEASON_ID FROM TOURNAMENTS_PLAYERS_RESULTS
            WHERE USER_ID = ? AND TOURNAMENT_PLAYER_RESULT_STATE_ID = ?);
        """,
        s_reward, userId, userId, TournamentEntryTexts.PlayerResultStates.GetText(tournamentPlayerResultState));

    /// <summary>
    /// The flag picks seasons, not rows. Of three rewards in a season with one dirty, true returns
    /// all three, and false returns the same three because two of them are clean.
    /// </summary>
    public IReadOnlyList<LocalTournamentPlayerReward> GetAllSeasonsLocalTournamentPlayerRewards(string userId, bool isDirty) =>
        database.Fetch(
            $"""
            {Select} AND TOURNAMENT_SEASON_ID IN (
                SELECT TOURNAMENT_SEASON_ID FROM TOURNAMENTS_PLAYERS_REWARDS WHERE USER_ID = ? AND IS_DIRTY = ?);
            """,
            s_reward, userId, userId, isDirty);

    public void AddOrReplace(IEnumerable<LocalPlainTournamentPlayerReward> playerRewards) => database.InTransaction(() =>
    {
        // The sequence is needed twice, so it is read into a list once; a lazy source would
        // otherwise be evaluated again after the deletes.
        var rewards = playerRewards.ToList();
        // The deletes all come before the first insert, since one leaderboard may bring several
        // rewards. With two rewards for the same one, deleting before each insert would remove the
        // row just added. An empty sequence deletes nothing.
        foreach (var (reward, _, _) in rewards)
        {
            database.Store(
                """
                DELETE FROM TOURNAMENTS_PLAYERS_REWARDS
                WHERE USER_ID = ? AND TOURNAMENT_SEASON_ID = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ?;
                """,
                reward.UserId, reward.TournamentSeasonId, reward.GameId, reward.GamePropertyId);
        }

        foreach (var row in rewards)
            Add(row);
    });

    public void ConfirmPushed(IEnumerable<LocalTournamentPlayerReward> playerRewards) => database.InTransaction(() =>
    {
        foreach (var (reward, _, token) in playerRewards)
        {
            // The token ties the confirmation to the version that was read. If the row has since
            // been replaced by one with token B, a confirmation with token A matches nothing and
            // the row stays dirty for the next push.
            database.Store(
                """
                UPDATE TOURNAMENTS_PLAYERS_REWARDS SET IS_DIRTY = 0
                WHERE USER_ID = ? AND TOURNAMENT_SEASON_ID = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ? AND TOKEN = ?;
                """,
                reward.UserId, reward.TournamentSeasonId, reward.GameId, reward.GamePropertyId, token);
        }
    });

    /// <summary>
    /// Expects AddOrReplace to hold the transaction and to have removed the leaderboard's older
    /// rows. The arguments follow the column list by position. NULLIF stores an empty item or
    /// currency id as NULL, which matches no row in the joins of Select.
    /// </summary>
    private void Add(LocalPlainTournamentPlayerReward row)
    {
        var (reward, token, isDirty) = row;
        // Another device may have won what this one's catalog does not know yet: that row is left out.
        database.Execute(
            """
            INSERT INTO TOURNAMENTS_PLAYERS_REWARDS(
                USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, GAME_ID, GAME_PROPERTY_ID,
                REWARD_TYPE_ID, REWARD_CATALOG_ITEM_ID, REWARD_CURRENCY_ID, AMOUNT, PLACE, RECEIVED_AT, TOKEN, IS_DIRTY)
            VALUES(?, ?, ?, ?, ?, ?, NULLIF(?, ''), NULLIF(?, ''), ?, ?, ?, ?, ?);
            """,
            reward.UserId,
            reward.TournamentId,
            reward.TournamentSeasonId,
            reward.GameId,
            reward.GamePropertyId,
            TournamentEntryTexts.RewardTypes.GetText(reward.Reward.RewardType),
            reward.Reward.CatalogItemId,
            reward.Reward.CurrencyId,
            reward.Reward.Amount,
            reward.Place,
            reward.ReceivedAt,
            token,
            isDirty);
    }
}
