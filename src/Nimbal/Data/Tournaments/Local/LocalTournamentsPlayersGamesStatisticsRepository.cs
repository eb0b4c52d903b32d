/*
 * Stores the season statistics of players and remembers, for signed rows, what the cloud last
 * agreed to. Both ways of adding go through Write, which runs in one transaction and calls
 * AgreedRows before it overwrites a row. Rows with a token are the ones tracked there; rows
 * without one only refresh what is shown of a player. GetAgreed reads the remembered value back,
 * and GetDirtySeasons tells which seasons still have rows to push.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Sync;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The statistics of the players of each season.</summary>
public interface ILocalTournamentsPlayersGamesStatisticsRepository
{
    IReadOnlyList<LocalTournamentPlayerGameStatisticsItem> Get(string userId, string tournamentId, string seasonId);

    void AddOrIgnore(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues);

    /// <summary>
    /// Stores the rows. One without a token, which is what others see of a player, keeps the stored token, and replaces nothing
    /// that the cloud lacks of one who has signed out here.
    /// </summary>
    void AddOrUpdate(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues);

    /// <summary>The statistic as the cloud last knew it; none when the cloud never did.</summary>
    LocalTournamentPlayerGameStatisticsItem? GetAgreed(TournamentPlayerGameStatisticsItem gameStatisticsItem);

    /// <summary>The seasons of which the cloud lacks something that the user did.</summary>
    IReadOnlyList<(string TournamentId, string SeasonId)> GetDirtySeasons(string userId);
}

/// <inheritdoc cref="ILocalTournamentsPlayersGamesStatisticsRepository"/>
public sealed class LocalTournamentsPlayersGamesStatisticsRepository(
    IDatabase database, IPropertyValueSerializer<string> valueSerializer)
    : ILocalTournamentsPlayersGamesStatisticsRepository
{
    /// <summary>
    /// Follows INSERT or INSERT OR IGNORE in the statements below. The columns stand in the order
    /// in which Write passes its arguments, so a change to one needs the same change in the other.
    /// </summary>
    private const string Insert =
        """
        INTO TOURNAMENTS_PLAYERS_GAMES_STATISTICS(
            USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, GAME_ID, GAME_PROPERTY_ID, GAME_PROPERTY_VALUE, TOKEN, IS_DIRTY)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?)
        """;

    private static readonly Mapper<ICursor, LocalTournamentPlayerGameStatisticsItem> s_item =
        new(TournamentRows.ReadStatisticsItem);

    private static readonly Mapper<ICursor, (string TournamentId, string SeasonId)> s_season =
        new(row => (row.GetString("TOURNAMENT_ID"), row.GetString("TOURNAMENT_SEASON_ID")));

    private static readonly EntryValueDeserializer s_valueDeserializer = new();

    /// <summary>
    /// After the table and the value column come the key columns. PrepareWrite and Find take their
    /// key values in this same order: user, season, game, property.
    /// </summary>
    private readonly AgreedRows _agreedRows = new(
        database,
        TournamentsPlayersGamesStatisticsScheme.TableName,
        TournamentsPlayersGamesStatisticsScheme.GamePropertyValue,
        TournamentsPlayersGamesStatisticsScheme.UserId,
        TournamentsPlayersGamesStatisticsScheme.TournamentSeasonId,
        TournamentsPlayersGamesStatisticsScheme.GameId,
        TournamentsPlayersGamesStatisticsScheme.GamePropertyId);

    /// <summary>
    /// The join adds the property's type, which the statistics table does not supply itself. As an
    /// inner join it also leaves out a statistic whose property is missing from GAMES_PROPERTIES.
    /// </summary>
    public IReadOnlyList<LocalTournamentPlayerGameStatisticsItem> Get(string userId, string tournamentId, string seasonId) =>
        database.Fetch(
            """
            SELECT STATISTICS.*, GAME_PROPERTY_TYPE_ID FROM TOURNAMENTS_PLAYERS_GAMES_STATISTICS STATISTICS
            INNER JOIN GAMES_PROPERTIES ON GAMES_PROPERTIES.ID = GAME_PROPERTY_ID
            WHERE USER_ID = ? AND TOURNAMENT_ID = ? AND TOURNAMENT_SEASON_ID = ?;
            """,
            s_item, userId, tournamentId, seasonId);

    /// <summary>
    /// A stored row stays exactly as it is, so this is not a change and the agreed rows are left
    /// alone.
    /// </summary>
    public void AddOrIgnore(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues) =>
        Write($"INSERT OR IGNORE {Insert};", gameStatisticsValues, isChange: false);

    /// <summary>
    /// The condition looks at the stored row's mark and the incoming token. If a dirty 12 is
    /// stored, an incoming 10 without a token is dropped, while a 10 with a token replaces it. On a
    /// clean row both get through, and the one without a token leaves the stored token in place.
    /// </summary>
    public void AddOrUpdate(IEnumerable<LocalTournamentPlayerGameStatisticsItem> gameStatisticsValues) => Write(
        $"""
        INSERT {Insert}
        ON CONFLICT(USER_ID, TOURNAMENT_ID, TOURNAMENT_SEASON_ID, GAME_ID, GAME_PROPERTY_ID) DO UPDATE SET
            GAME_PROPERTY_VALUE = excluded.GAME_PROPERTY_VALUE,
            TOKEN = COALESCE(NULLIF(excluded.TOKEN, ''), TOKEN), IS_DIRTY = excluded.IS_DIRTY
        WHERE IS_DIRTY = 0 OR excluded.TOKEN <> '';
        """,
        gameStatisticsValues);

    public LocalTournamentPlayerGameStatisticsItem? GetAgreed(TournamentPlayerGameStatisticsItem gameStatisticsItem)
    {
        var item = gameStatisticsItem.StatisticsItem;
        var (propertyId, value) = item.GamePropertyValue;
        // Finding nothing means that there is no agreed value, which callers must tell apart from
        // an agreed value of zero.
        if (_agreedRows.Find(item.UserId, gameStatisticsItem.TournamentSeasonId, item.GameId, propertyId) is not var (text, token))
            return null;

        // The remembered value is plain text, so its type is taken from the statistic passed in.
        // That one must therefore carry the property's right type, though its value is not used.
        var agreed = item with { GamePropertyValue = new(propertyId, s_valueDeserializer.Deserialize(text, value.Type)) };
        // Clean by definition, as it stands for what the cloud already has; the token is the one
        // remembered with the value.
        return new(gameStatisticsItem with { StatisticsItem = agreed }, token, IsDirty: false);
    }

    /// <summary>
    /// A season can have several dirty statistics; DISTINCT makes three of them in one season a
    /// single pair.
    /// </summary>
    public IReadOnlyList<(string TournamentId, string SeasonId)> GetDirtySeasons(string userId) => database.Fetch(
        """
        SELECT DISTINCT TOURNAMENT_ID, TOURNAMENT_SEASON_ID FROM TOURNAMENTS_PLAYERS_GAMES_STATISTICS
        WHERE USER_ID = ? AND IS_DIRTY = 1;
        """,
        s_season, userId);

    /// <summary>
    /// The sequence is enumerated inside the transaction, so a lazy one does its work there too.
    /// </summary>
    private void Write(string statement, IEnumerable<LocalTournamentPlayerGameStatisticsItem> items, bool isChange = true) =>
        database.InTransaction(() =>
        {
            foreach (var item in items)
            {
                if (isChange && item.Token.Length > 0)
                {
                    // Has to come before the store below, while the table still holds the earlier
                    // value and token. Rows without a token skip it, as they don't come from the
                    // user's own signed changes.
                    _agreedRows.PrepareWrite(
                        item.IsDirty,
                        item.UserId,
                        item.TournamentPlayerGameStatisticsItem.TournamentSeasonId,
                        item.GameId,
                        item.GamePropertyValue.GamePropertyId);
                }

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
