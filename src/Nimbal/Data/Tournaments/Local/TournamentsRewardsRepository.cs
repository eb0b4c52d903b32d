/*
 * Reads the rewards set for places on leaderboards from the local database. The three reads differ
 * in how they finish the shared SELECT: for one tournament, for one leaderboard, or for the
 * tournaments found through a user's results. TournamentRows.ReadReward maps the rows, including
 * the item and currency details that the joins bring.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>What the configuration gives for the places of each leaderboard.</summary>
public interface ITournamentsRewardsRepository
{
    IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId);

    IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId, string gameId, string gamePropertyId);

    /// <summary>Those of every tournament in which the user has a result in that state, of a season in that state.</summary>
    IReadOnlyList<TournamentReward> GetTournamentRewards(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState);
}

/// <inheritdoc cref="ITournamentsRewardsRepository"/>
public sealed class TournamentsRewardsRepository(IDatabase database) : ITournamentsRewardsRepository
{
    /// <summary>
    /// Ends after TOURNAMENT_ID so that = ? or IN (...) can follow. The outer joins keep a reward
    /// that has no item or no currency. DISTINCT folds rows that are equal in all selected columns
    /// into one.
    /// </summary>
    private const string Select =
        """
        SELECT DISTINCT REWARDS.*, CATALOG_ITEMS.PATH, CATALOG_ITEMS.CLASS, CATALOG_ITEMS.FAMILY, START_AMOUNT
        FROM TOURNAMENTS_LEADERBOARDS_REWARDS REWARDS
        LEFT JOIN CATALOG_ITEMS ON CATALOG_ITEMS.ID = REWARD_CATALOG_ITEM_ID
        LEFT JOIN CURRENCIES ON CURRENCIES.ID = REWARD_CURRENCY_ID
        WHERE TOURNAMENT_ID
        """;

    private static readonly Mapper<ICursor, TournamentReward> s_reward = new(TournamentRows.ReadReward);

    public IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId) =>
        database.Fetch($"{Select} = ?;", s_reward, tournamentId);

    /// <summary>
    /// Gives a list even for a single leaderboard, since each reward there has its own range of
    /// places.
    /// </summary>
    public IReadOnlyList<TournamentReward> GetTournamentRewards(string tournamentId, string gameId, string gamePropertyId) =>
        database.Fetch(
            $"{Select} = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ?;", s_reward, tournamentId, gameId, gamePropertyId);

    /// <summary>
    /// The only placeholders are the three of the subquery, so the array from GetArguments is
    /// passed as it is. A placeholder added before the subquery would shift them all.
    /// </summary>
    public IReadOnlyList<TournamentReward> GetTournamentRewards(
        string userId, TournamentPlayerResultState playerResultState, TournamentSeasonState seasonState) =>
        database.Fetch(
            $"{Select} IN ({TournamentsPlayersResults.SelectTournaments});", s_reward,
            TournamentsPlayersResults.GetArguments(userId, playerResultState, seasonState));
}
