/*
 * Keeps the statistics of users, one row for each user, game and property. The three bulk writes
 * differ only in their SQL and share ExecuteForEach, which binds the values and runs the batch in
 * one transaction. Before a signed change is written, the agreed rows are notified, and
 * GetAgreedLocalUserGameStatistics later asks them for what the cloud last knew.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Sync;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Reads and writes USERS_GAMES_STATISTICS.</summary>
public sealed class LocalUsersGamesStatisticsRepository(
    IDatabase database,
    IPropertyValueSerializer<string> valueSerializer,
    IMapper<ICursor, LocalUserGameStatisticsItem> mapper) : ILocalUsersGamesStatisticsRepository
{
    /// <summary>
    /// Has no closing semicolon, so a caller can add a further condition. The inner join leaves out
    /// statistics whose property is not in GAMES_PROPERTIES.
    /// </summary>
    private const string Select =
        """
        SELECT USER_ID, GAME_PROPERTY_ID, GAME_PROPERTY_VALUE, GAME_ID, TOKEN, IS_DIRTY, GAME_PROPERTY_TYPE_ID
        FROM USERS_GAMES_STATISTICS INNER JOIN GAMES_PROPERTIES ON GAME_PROPERTY_ID = GAMES_PROPERTIES.ID
        WHERE USER_ID = ?
        """;

    /// <summary>
    /// Starts at INTO so that INSERT or INSERT OR IGNORE can go before it. The order of the columns
    /// is the order in which ExecuteForEach binds its values.
    /// </summary>
    private const string Insert =
        """
        INTO USERS_GAMES_STATISTICS(GAME_PROPERTY_VALUE, TOKEN, IS_DIRTY, USER_ID, GAME_ID, GAME_PROPERTY_ID)
        VALUES(?, ?, ?, ?, ?, ?)
        """;

    private static readonly EntryValueDeserializer s_valueDeserializer = new();

    /// <summary>
    /// The key columns come as user, game and property, the order in which Find and PrepareWrite
    /// are given their values.
    /// </summary>
    private readonly AgreedRows _agreedRows = new(
        database,
        UsersGamesStatisticsScheme.TableName,
        UsersGamesStatisticsScheme.GamePropertyValue,
        UsersGamesStatisticsScheme.UserId,
        UsersGamesStatisticsScheme.GameId,
        UsersGamesStatisticsScheme.GamePropertyId);

    public IReadOnlyList<LocalUserGameStatisticsItem> GetLocalUserGameStatistics(string userId) =>
        database.Fetch($"{Select};", mapper, userId);

    public IReadOnlyList<LocalUserGameStatisticsItem> GetLocalUserGameStatistics(string userId, string gameTypeId) =>
        database.Fetch($"{Select} AND GAME_ID = ?;", mapper, userId, gameTypeId);

    /// <summary>
    /// Existing rows stay as they are, so there is no earlier value to prepare for and isChange is
    /// false.
    /// </summary>
    public void AddOrIgnoreLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items) =>
        ExecuteForEach($"INSERT OR IGNORE {Insert};", items, isChange: false);

    /// <summary>
    /// In the WHERE, IS_DIRTY is that of the stored row. If 5 is stored and dirty, an incoming 7
    /// without a token changes nothing, while a signed 7 replaces it; a clean row takes either.
    /// </summary>
    public void AddOrUpdateLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items) => ExecuteForEach(
        $"""
        INSERT {Insert}
        ON CONFLICT(USER_ID, GAME_PROPERTY_ID, GAME_ID) DO UPDATE SET
            GAME_PROPERTY_VALUE = excluded.GAME_PROPERTY_VALUE, TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY
        WHERE IS_DIRTY = 0 OR excluded.TOKEN <> '';
        """,
        items);

    /// <summary>
    /// The three values come before the three keys, as in Insert, so the same binding serves both.
    /// </summary>
    public void UpdateLocalUserGameStatistics(IEnumerable<LocalUserGameStatisticsItem> items) => ExecuteForEach(
        """
        UPDATE USERS_GAMES_STATISTICS SET GAME_PROPERTY_VALUE = ?, TOKEN = ?, IS_DIRTY = ?
        WHERE USER_ID = ? AND GAME_ID = ? AND GAME_PROPERTY_ID = ?;
        """,
        items);

    public void SetLocalUserGameStatisticsDirty(string userId, bool isDirty) =>
        database.Execute("UPDATE USERS_GAMES_STATISTICS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    public LocalUserGameStatisticsItem? GetAgreedLocalUserGameStatistics(UserGameStatisticsItem item)
    {
        // The value passed in lends only its type, needed to read the agreed text. The pattern
        // does not match when Find returns nothing, and the result is then null.
        var (propertyId, value) = item.GamePropertyValue;
        return _agreedRows.Find(item.UserId, item.GameId, propertyId) is var (text, token)
            ? new(item with { GamePropertyValue = new(propertyId, s_valueDeserializer.Deserialize(text, value.Type)) }, token, IsDirty: false)
            : null;
    }

    private void ExecuteForEach(string statement, IEnumerable<LocalUserGameStatisticsItem> items, bool isChange = true) =>
        database.InTransaction(() =>
        {
            foreach (var (item, token, isDirty) in items)
            {
                // Has to come before the statement, while the row still holds its former value.
                // Rows without a token skip it.
                if (isChange && token.Length > 0)
                    _agreedRows.PrepareWrite(isDirty, item.UserId, item.GameId, item.GamePropertyValue.GamePropertyId);
                database.Execute(
                    statement,
                    valueSerializer.Serialize(item.GamePropertyValue.PropertyValue),
                    token,
                    isDirty,
                    item.UserId,
                    item.GameId,
                    item.GamePropertyValue.GamePropertyId);
            }
        });
}
