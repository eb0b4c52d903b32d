/*
 * Keeps the users of this device and the dirty flags that tell what the cloud lacks. Whole rows
 * are written through Insert and GetValues, while the setters of single fields change one column
 * and raise the flag. ConfirmPushedLocalUser lowers it again after a push. The table list serves
 * the two operations that reach beyond USERS: giving a user a new id and moving records to another
 * user.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Sync;

namespace Kestrova.Nimbal.Data.Users.Local;

/// <summary>Reads and writes USERS.</summary>
public sealed class LocalUsersRepository(IDatabase database, IMapper<ICursor, LocalUser> mapper) : ILocalUsersRepository
{
    /// <summary>
    /// The columns must stay in the order of GetValues, which binds by position.
    /// </summary>
    private const string Insert =
        """
        INTO USERS(ID, NAME, AVATAR, COUNTRY, CREATED_AT, UPDATED_AT, RELEVANCE_TIMESTAMP, IS_DIRTY)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?)
        """;

    /// <summary>
    /// Each table named here needs an IS_DIRTY column, because SetLocalUserNewId sets it on all of
    /// them. The second entry is the column with the user's id, which is not named alike
    /// everywhere.
    /// </summary>
    private static readonly (string Table, string UserIdColumn)[] s_tablesWithMarks =
    [
        (UsersScheme.TableName, UsersScheme.Id),
        (UsersGamesStatisticsScheme.TableName, UsersGamesStatisticsScheme.UserId),
        (WalletsScheme.TableName, WalletsScheme.UserId),
        (UsersInventoryItemsScheme.TableName, UsersInventoryItemsScheme.UserId),
        (DailyChallengesDaysResultsScheme.TableName, DailyChallengesDaysResultsScheme.UserId),
        (DailyChallengesGamesSavesScheme.TableName, DailyChallengesGamesSavesScheme.DailyChallengeDayResultUserId),
        (DailyChallengesMonthsResultsScheme.TableName, DailyChallengesMonthsResultsScheme.UserId),
        (DailyChallengesUsersMonthsRewards.TableName, DailyChallengesUsersMonthsRewards.UserId),
        (TournamentsPlayersScheme.TableName, TournamentsPlayersScheme.UserId),
        (TournamentsPlayersGamesStatisticsScheme.TableName, TournamentsPlayersGamesStatisticsScheme.UserId),
        (TournamentsPlayersResultsScheme.TableName, TournamentsPlayersResultsScheme.UserId),
        (TournamentsPlayersRewardsScheme.TableName, TournamentsPlayersRewardsScheme.UserId),
    ];


    /// <summary>
    /// No match gives an empty list, which the pattern turns into null.
    /// </summary>
    public LocalUser? GetLocalUser(string userId) =>
        database.Fetch("SELECT * FROM USERS WHERE ID = ?;", mapper, userId) is [var user, ..] ? user : null;

    /// <summary>
    /// Updates the row in place. INSERT OR REPLACE would delete the old row first, which could
    /// affect rows tied to it by foreign keys.
    /// </summary>
    public void AddOrUpdateLocalUser(LocalUser user) => database.Store(
        $"""
        INSERT {Insert}
        ON CONFLICT(ID) DO UPDATE SET
            NAME = excluded.NAME, AVATAR = excluded.AVATAR, COUNTRY = excluded.COUNTRY,
            CREATED_AT = excluded.CREATED_AT, UPDATED_AT = excluded.UPDATED_AT,
            RELEVANCE_TIMESTAMP = excluded.RELEVANCE_TIMESTAMP, IS_DIRTY = excluded.IS_DIRTY;
        """,
        GetValues(user));

    public void AddOrIgnoreLocalUser(LocalUser user) => database.Execute($"INSERT OR IGNORE {Insert};", GetValues(user));

    public void CreateLocalUser(UserRawData user)
    {
        // The clock is read once, so both times of a new user are equal.
        var now = UnixTime.GetUnixTimestamp();
        AddOrUpdateLocalUser(new LocalUser(new User(user.Id, user.Name, user.Avatar, user.Country, now, now), IsDirty: true));
    }

    public void DeleteLocalUser(string userId) => database.InTransaction(() =>
    {
        // Only USERS and the notes are named, so removing the user's other rows rests with the
        // database schema.
        database.Execute("DELETE FROM USERS WHERE ID = ?;", userId);
        database.DeleteNotes(userId);
    });

    /// <summary>
    /// The name and the flag change in one statement, so a new name is never stored unmarked. The
    /// avatar and country setters do likewise.
    /// </summary>
    public void SetLocalUserName(string userId, string name) =>
        database.Execute("UPDATE USERS SET NAME = ?, IS_DIRTY = 1 WHERE ID = ?;", name, userId);

    public void SetLocalUserAvatar(string userId, string avatar) =>
        database.Execute("UPDATE USERS SET AVATAR = ?, IS_DIRTY = 1 WHERE ID = ?;", avatar, userId);

    public void SetLocalUserCountry(string userId, string country) =>
        database.Execute("UPDATE USERS SET COUNTRY = ?, IS_DIRTY = 1 WHERE ID = ?;", country, userId);

    public void SetLocalUserDirty(string userId, bool isDirty) =>
        database.Execute("UPDATE USERS SET IS_DIRTY = ? WHERE ID = ?;", isDirty, userId);

    public void SetLocalUserNewId(string userId, string newUserId) => database.InTransaction(() =>
    {
        // OR IGNORE turns a taken id into zero changed rows, as does an unknown old id. Returning
        // here keeps the rows of the user who already has that id from being marked.
        if (database.Execute("UPDATE OR IGNORE USERS SET ID = ? WHERE ID = ?;", newUserId, userId) <= 0)
            return;
        database.DeleteNotes(userId);
        // Filters by the new id, so it counts on dependent rows having already followed the change
        // of USERS.ID.
        foreach (var (table, userIdColumn) in s_tablesWithMarks)
            database.Execute($"UPDATE {table} SET IS_DIRTY = 1 WHERE {userIdColumn} = ?;", newUserId);
    });

    /// <summary>
    /// Only listed tables whose id column is named as in the statistics table are taken, which
    /// leaves out USERS itself. Games saves and results are added because they are not in the list.
    /// </summary>
    public void MoveMissingRecords(string userId, string newUserId) => database.InTransaction(() =>
    {
        // Games of daily challenges follow their days.
        var tables = s_tablesWithMarks.Where(table => table.UserIdColumn == UsersGamesStatisticsScheme.UserId)
            .Append((GamesSavesScheme.TableName, GamesSavesScheme.UserId))
            .Append((GamesResultsScheme.TableName, GamesResultsScheme.UserId));
        // OR IGNORE skips a row whose key the new user already has. If both users have a value for
        // the same game and property, each keeps their own.
        foreach (var (table, userIdColumn) in tables)
            database.Execute($"UPDATE OR IGNORE {table} SET {userIdColumn} = ? WHERE {userIdColumn} = ?;", newUserId, userId);
    });

    /// <summary>
    /// The pushed fields are part of the condition. If Ann was pushed but the user was renamed Bea
    /// meanwhile, no row matches and the flag stays up for the next push.
    /// </summary>
    public void ConfirmPushedLocalUser(User user) => database.Execute(
        "UPDATE USERS SET IS_DIRTY = 0 WHERE ID = ? AND NAME = ? AND AVATAR = ? AND COUNTRY = ?;",
        user.Id, user.Name, user.Avatar, user.Country);

    /// <summary>
    /// The order must match the columns in Insert. The relevance timestamp is the moment of writing
    /// and is not taken from the user.
    /// </summary>
    private static object?[] GetValues(LocalUser localUser)
    {
        var user = localUser.User;
        return
        [
            user.Id, user.Name, user.Avatar, user.Country, user.CreatedAt, user.UpdatedAt,
            UnixTime.GetUnixTimestamp(), localUser.IsDirty,
        ];
    }
}
