/*
 * Reads, replaces and clears the stored user id straight in the database, without a copy in
 * memory.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Client;

/// <summary>Keeps the player's user id in the one row of CLIENT.</summary>
public sealed class ClientGateway(IDatabase database) : IClientGateway
{
    private readonly ColumnValueMapper<string> _userIdMapper = new(ClientScheme.UserId);

    public string GetUserId() =>
        database.Fetch("SELECT USER_ID FROM CLIENT;", _userIdMapper) is [var userId, ..] ? userId : string.Empty;

    /// <summary>
    /// The first call inserts the row; a later one conflicts on ONE_ROW_CONSTRAINT and overwrites
    /// USER_ID, so no second row appears.
    /// </summary>
    public void SetUserId(string userId) => database.Store(
        """
        INSERT INTO CLIENT(USER_ID) VALUES(?)
        ON CONFLICT(ONE_ROW_CONSTRAINT) DO UPDATE SET USER_ID = excluded.USER_ID;
        """,
        userId);

    public void Reset() => database.Execute("DELETE FROM CLIENT;");
}
