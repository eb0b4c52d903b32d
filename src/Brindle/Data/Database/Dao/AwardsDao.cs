/*
 * Reads and writes the awards of one kind of competition; the derived class supplies the table,
 * the owner column and the conversions. Reading joins the catalog from the left, so an award whose
 * item is unknown is still returned. To take over a new list, DeleteAwards has to run before
 * InsertAwards, or awards that are no longer given stay.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.SQLite;

namespace Kestrova.Common.Data.Database.Dao;

/// <summary>What the places of a competition are awarded.</summary>
/// <param name="table">The table's name.</param>
/// <param name="owner">The column that names the competition.</param>
public abstract class AwardsDao<TWritten, TRead>(
    ApplicationDatabase database, string table, string owner, Func<TWritten, string> ownerOf, Func<SQLiteCursor, TRead> read)
    : DataAccessObject(database)
    where TWritten : BaseAwardEntry
{
    /// <summary>What the competition awards, the smallest amount first.</summary>
    public List<TRead> SelectAwards(string ownerId) => Select(
        read,
        $"""
        SELECT {CatalogItemsDao.JoinedColumns}, {owner}, START_PLACE, END_PLACE, CURRENCY_ID, SCORE_ID, AMOUNT
        FROM {table} LEFT JOIN CATALOG ON {table}.CATALOG_ID = CATALOG.ID WHERE {owner} = ? ORDER BY AMOUNT ASC;
        """,
        ownerId);

    public void DeleteAwards(string ownerId) => DB.Execute($"DELETE FROM {table} WHERE {owner} = ?;", ownerId);

    /// <summary>
    /// A new AMOUNT or END_PLACE overwrites the award, but a new START_PLACE adds a row, since that
    /// column is part of the key.
    /// </summary>
    public void InsertAward(TWritten award) => DB.Execute(
        $"REPLACE INTO {table}({owner}, START_PLACE, END_PLACE, CATALOG_ID, CURRENCY_ID, SCORE_ID, AMOUNT) VALUES(?,?,?,?,?,?,?);",
        ownerOf(award), award.StartPlace, award.EndPlace, award.CatalogItemId, award.CurrencyId, award.ScoreId, award.Amount);

    public void InsertAwards(IEnumerable<TWritten> awards)
    {
        foreach (var award in awards)
            InsertAward(award);
    }
}
