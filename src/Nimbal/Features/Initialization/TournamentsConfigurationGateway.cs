/*
 * Spreads each tournament over five tables: the tournament, its details, texts, leaderboards and
 * rewards. SyncTournamentsConfiguration runs the base class's Sync, which calls Write in one
 * transaction when the asset's hash is new. Write goes from parent to child and passes the
 * tournament's id down, since the child rows carry it as part of their key. Rows with a key are
 * inserted or updated in place, whereas a tournament's rewards are deleted and inserted afresh.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the tournaments into the database.</summary>
public interface ITournamentsConfigurationGateway
{
    Task SyncTournamentsConfiguration(string assetPath);
}

/// <inheritdoc cref="ITournamentsConfigurationGateway"/>
public sealed class TournamentsConfigurationGateway(
    IDatabase database,
    ISharedPreferencesGateway sharedPreferencesGateway,
    IMapper<RewardTypeId, string> rewardTypeEntryIdMapper,
    IMapper<TournamentLeaderboardSortingOrderId, string> tournamentLeaderboardSortingOrderEntryIdMapper)
    : ConfigurationGateway<TournamentsConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        ITournamentsConfigurationGateway
{
    public const string SyncNoteKey = "tournaments";

    public Task SyncTournamentsConfiguration(string assetPath) => Sync(assetPath);

    /// <summary>
    /// The transaction around this matters for the rewards: between the delete and the last insert
    /// a tournament has only some of them.
    /// </summary>
    protected override void Write(TournamentsConfigurationAsset asset)
    {
        foreach (var tournament in asset.Tournaments)
        {
            // The tournament's own row goes first, as the rows after it refer to its id.
            WriteTournament(tournament);
            foreach (var localization in tournament.TournamentLocalizations)
                WriteLocalization(tournament.TournamentId, localization);

            // Rewards have no key by which to replace them one by one.
            Database.Execute("DELETE FROM TOURNAMENTS_LEADERBOARDS_REWARDS WHERE TOURNAMENT_ID = ?;", tournament.TournamentId);
            // The delete above covers the whole tournament, so it has to stay outside this loop:
            // inside, the second leaderboard would remove the rewards just written for the first.
            foreach (var leaderboard in tournament.TournamentLeaderboards)
            {
                // Written before its rewards, which repeat its game and property ids.
                WriteLeaderboard(tournament.TournamentId, leaderboard);
                foreach (var reward in leaderboard.Rewards)
                    WriteReward(tournament.TournamentId, leaderboard, reward);
            }
        }
    }

    private void WriteTournament(TournamentConfiguration tournament)
    {
        // Updates a known tournament in place, so its row is not removed while other rows carry
        // its id.
        Database.Execute(
            """
            INSERT INTO TOURNAMENTS(ID, CLASS, FAMILY) VALUES(?, ?, ?)
            ON CONFLICT(ID) DO UPDATE SET CLASS = excluded.CLASS, FAMILY = excluded.FAMILY;
            """,
            tournament.TournamentId, tournament.TournamentClass, tournament.TournamentFamily);
        var (cover, icon, priority) = tournament.TournamentDetails;
        // One row of details for each tournament, keyed by the tournament's id alone.
        Database.Execute(
            """
            INSERT INTO TOURNAMENTS_DETAILS(TOURNAMENT_ID, COVER, ICON, PRIORITY) VALUES(?, ?, ?, ?)
            ON CONFLICT(TOURNAMENT_ID) DO UPDATE SET
                COVER = excluded.COVER, ICON = excluded.ICON, PRIORITY = excluded.PRIORITY;
            """,
            tournament.TournamentId, cover, icon, priority);
    }

    /// <summary>
    /// The language is part of the key and is stored in lower case, so "DE" and "de" update the
    /// same row.
    /// </summary>
    private void WriteLocalization(string tournamentId, TournamentLocalization localization) => Database.Execute(
        """
        INSERT INTO TOURNAMENTS_LOCALIZATIONS(TOURNAMENT_ID, LANGUAGE, NAME, DESCRIPTION, ANNOUNCE) VALUES(?, ?, ?, ?, ?)
        ON CONFLICT(TOURNAMENT_ID, LANGUAGE) DO UPDATE SET
            NAME = excluded.NAME, DESCRIPTION = excluded.DESCRIPTION, ANNOUNCE = excluded.ANNOUNCE;
        """,
        tournamentId, localization.Language.ToLowerInvariant(), localization.Name, localization.Description, localization.Announce);

    /// <summary>
    /// Tournament, game and property form the key; only the sorting order and the size change for a
    /// known leaderboard. Giving the same leaderboard another property therefore makes a new row
    /// instead of changing the old one.
    /// </summary>
    private void WriteLeaderboard(string tournamentId, TournamentLeaderboard leaderboard) => Database.Execute(
        """
        INSERT INTO TOURNAMENTS_LEADERBOARDS(
            TOURNAMENT_ID, GAME_ID, GAME_PROPERTY_ID, TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID, SIZE) VALUES(?, ?, ?, ?, ?)
        ON CONFLICT(TOURNAMENT_ID, GAME_ID, GAME_PROPERTY_ID) DO UPDATE SET
            TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID = excluded.TOURNAMENT_LEADERBOARD_SORTING_ORDER_ID, SIZE = excluded.SIZE;
        """,
        tournamentId,
        leaderboard.GameId,
        leaderboard.GamePropertyId,
        tournamentLeaderboardSortingOrderEntryIdMapper.Map(leaderboard.SortingOrderId),
        leaderboard.Size);

    /// <summary>
    /// A plain insert that relies on the delete in Write: without it, a tournament with 3 rewards
    /// would have 6 rows after the second edition. A missing or empty item or currency id is stored
    /// as NULL, so an id column holds either a real id or nothing. The amount comes from GetAmount
    /// and is at least 1.
    /// </summary>
    private void WriteReward(string tournamentId, TournamentLeaderboard leaderboard, TournamentLeaderboardReward reward) =>
        Database.Execute(
            """
            INSERT INTO TOURNAMENTS_LEADERBOARDS_REWARDS(
                TOURNAMENT_ID, GAME_ID, GAME_PROPERTY_ID, REWARD_TYPE_ID, REWARD_CATALOG_ITEM_ID, REWARD_CURRENCY_ID,
                START_PLACE, END_PLACE, AMOUNT) VALUES(?, ?, ?, ?, ?, ?, ?, ?, ?);
            """,
            tournamentId,
            leaderboard.GameId,
            leaderboard.GamePropertyId,
            rewardTypeEntryIdMapper.Map(reward.RewardTypeId),
            string.IsNullOrEmpty(reward.RewardCatalogItemId) ? null : reward.RewardCatalogItemId,
            string.IsNullOrEmpty(reward.RewardCurrencyId) ? null : reward.RewardCurrencyId,
            reward.StartPlace,
            reward.EndPlace,
            reward.GetAmount());
}
