using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The statistics of the players of each season.</summary>
public interface ILocalTournamentsPlayersGamesStatisticsRepository
{
    IReadOnlyList<LocalTournamentPlayerGameStatisticsItem> Get(string userId, string tournamentId, string seasonId);

    void AddOrIgnore(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues);

    /// <summary>Stores the rows; one without a token keeps the stored token.</summary>
    void AddOrUpdate(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues);

    /// <summary>Clears the marks of rows that the cloud has, unless they changed meanwhile.</summary>
    void ConfirmPushed(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues);
}

/// <inheritdoc cref="ILocalTournamentsPlayersGamesStatisticsRepository"/>
public sealed class LocalTournamentsPlayersGamesStatisticsRepository(
    IDatabase database, IPropertyValueSerializer<string> valueSerializer)
    : ILocalTournamentsPlayersGamesStatisticsRepository
{
    private const string Insert =
        """
        INTO TOURNAMENTS_PLAYERS_GAMES_STATISTICS(
            USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, GAME_ID, GAME_PROPERTY_ID, GAME_PROPERTY_VALUE, TOKEN, IS_DIRTY)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?)
        """;

    private static readonly Mapper<ICursor, LocalTournamentPlayerGameStatisticsItem> s_item =
        new(TournamentRows.ReadStatisticsItem);

    public IReadOnlyList<LocalTournamentPlayerGameStatisticsItem> Get(string userId, string tournamentId, string seasonId) =>
        database.Fetch(
            """
            SELECT STATISTICS.*, GAME_PROPERTY_TYPE_ID FROM TOURNAMENTS_PLAYERS_GAMES_STATISTICS STATISTICS
            INNER JOIN GAMES_PROPERTIES ON GAMES_PROPERTIES.ID = GAME_PROPERTY_ID
            WHERE USER_ID = ? AND TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_ID = ?;
            """,
            s_item, userId, tournamentId, seasonId);

    public void AddOrIgnore(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues) =>
        Write($"INSERT OR IGNORE {Insert};", gameStatisticsValues);

    public void AddOrUpdate(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues) => Write(
        $"""
        INSERT {Insert}
        ON CONFLICT(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, GAME_ID, GAME_PROPERTY_ID) DO UPDATE SET
            GAME_PROPERTY_VALUE = excluded.GAME_PROPERTY_VALUE,
            TOKEN = COALESCE(NULLIF(excluded.TOKEN, ''), TOKEN), IS_DIRTY = excluded.IS_DIRTY;
        """,
        gameStatisticsValues);

    public void ConfirmPushed(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues) =>
        database.InTransaction(() =>
        {
            foreach (var item in gameStatisticsValues)
            {
                database.Store(
                    """
                    UPDATE TOURNAMENTS_PLAYERS_GAMES_STATISTICS SET IS_DIRTY = 0
                    WHERE USER_ID = ? AND TOURNAMENT_SEASON_ID = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ? AND TOKEN = ?;
                    """,
                    item.UserId,
                    item.TournamentPlayerGameStatisticsItem.TournamentSeasonId,
                    item.GameId,
                    item.GamePropertyValue.GamePropertyId,
                    item.Token);
            }
        });

    private void Write(string statement, IEnumerable<LocalTournamentPlayerGameStatisticsItem> items) =>
        database.InTransaction(() =>
        {
            foreach (var item in items)
            {
                database.Store(
                    statement,
                    item.UserId,
                    item.TournamentPlayerGameStatisticsItem.TournamentId,
                    item.TournamentPlayerGameStatisticsItem.TournamentSeasonId,
                    item.GameId,
                    item.GamePropertyValue.GamePropertyId,
                    valueSerializer.Serialize(item.GamePropertyValue.PropertyValue),
                    item.Token,
                    item.IsDirty);
            }
        });
}
