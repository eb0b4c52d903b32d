/*
 * Keeps the users' item amounts in one table. The listing reads share one joined select, while the
 * plain amount is read from the table alone. For the cloud, AddOrUpdateLocalInventoryItems stores
 * an amount with its dirty flag, GetDirtyLocalInventoryItems finds the marked rows, and
 * ConfirmPushedLocalInventoryItems clears the flag after a push.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;

namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>Reads and writes USERS_INVENTORY_ITEMS.</summary>
public sealed class LocalInventoryItemsRepository(IDatabase database, IMapper<ICursor, LocalInventoryItem> mapper)
    : ILocalInventoryItemsRepository
{
    private const string DefaultLanguage = "en";

    /// <summary>
    /// Has no closing semicolon, so that reads can append further AND conditions. Arguments must
    /// follow the placeholders: user, language, then whatever is appended. The inner joins drop a
    /// row whose catalog item or English text is missing.
    /// </summary>
    private const string Select =
        """
        SELECT USER_ID, USERS_INVENTORY_ITEMS.CATALOG_ITEM_ID AS CATALOG_ITEM_ID, AMOUNT, CREATED_AT, UPDATED_AT,
            TOKEN, IS_DIRTY, PATH, CLASS, FAMILY
        FROM USERS_INVENTORY_ITEMS
        INNER JOIN CATALOG_ITEMS ON CATALOG_ITEMS.ID = USERS_INVENTORY_ITEMS.CATALOG_ITEM_ID
        INNER JOIN CATALOG_ITEMS_LOCALIZATIONS
            ON CATALOG_ITEMS_LOCALIZATIONS.CATALOG_ITEM_ID = USERS_INVENTORY_ITEMS.CATALOG_ITEM_ID
        WHERE USER_ID = ? AND LANGUAGE = ?
        """;

    private readonly ColumnValueMapper<int> _amountMapper = new(UsersInventoryItemsScheme.Amount);

    /// <summary>
    /// With 5 stored, an offered 3 or 5 leaves the whole row as it was, token and dirty flag
    /// included; 8 replaces amount, update time, token and flag, but not CREATED_AT.
    /// </summary>
    public void AddOrUpdateLocalInventoryItems(IEnumerable<LocalInventoryItemRawData> rows) => database.InTransaction(() =>
    {
        foreach (var row in rows)
        {
            database.Execute(
                """
                INSERT INTO USERS_INVENTORY_ITEMS(
                    USER_ID, CATALOG_ITEM_ID, AMOUNT, CREATED_AT, UPDATED_AT, TOKEN, IS_DIRTY)
                VALUES(?, ?, ?, ?, ?, ?, ?)
                ON CONFLICT(USER_ID, CATALOG_ITEM_ID) DO UPDATE SET
                    AMOUNT = excluded.AMOUNT, UPDATED_AT = excluded.UPDATED_AT,
                    TOKEN = excluded.TOKEN, IS_DIRTY = excluded.IS_DIRTY
                WHERE AMOUNT < excluded.AMOUNT;
                """,
                row.UserId, row.CatalogItemId, row.Amount, row.CreatedAt, row.UpdatedAt, row.Token, row.IsDirty);
        }
    });

    public void SetLocalInventoryItemsDirty(string userId, bool isDirty) =>
        database.Execute("UPDATE USERS_INVENTORY_ITEMS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    public IReadOnlyList<LocalInventoryItem> GetLocalInventoryItems(string userId) =>
        database.Fetch($"{Select};", mapper, userId, DefaultLanguage);

    public IReadOnlyList<LocalInventoryItem> GetDirtyLocalInventoryItems(string userId) =>
        database.Fetch($"{Select} AND IS_DIRTY = 1;", mapper, userId, DefaultLanguage);

    public LocalInventoryItem? GetLocalInventoryItem(string userId, string catalogItemId)
    {
        var rows = database.Fetch(
            $"{Select} AND USERS_INVENTORY_ITEMS.CATALOG_ITEM_ID = ?;", mapper, userId, DefaultLanguage, catalogItemId);
        return rows is [var item, ..] ? item : null;
    }

    /// <summary>
    /// Skips the joins, so an item without English text still counts here, though the listing reads
    /// leave it out.
    /// </summary>
    public int GetLocalInventoryItemsCount(string userId, string catalogItemId) => database.Fetch(
        "SELECT AMOUNT FROM USERS_INVENTORY_ITEMS WHERE USER_ID = ? AND CATALOG_ITEM_ID = ?;",
        _amountMapper, userId, catalogItemId).FirstOrDefault();

    /// <summary>
    /// Compares the token as well, because it is made from the item id and the amount: if 5 was
    /// pushed and the row grew to 8 meanwhile, the tokens differ and the row stays dirty for the
    /// next push.
    /// </summary>
    public void ConfirmPushedLocalInventoryItems(IEnumerable<LocalInventoryItem> items) => database.InTransaction(() =>
    {
        foreach (var (item, token, _) in items)
        {
            database.Execute(
                "UPDATE USERS_INVENTORY_ITEMS SET IS_DIRTY = 0 WHERE USER_ID = ? AND CATALOG_ITEM_ID = ? AND TOKEN = ?;",
                item.UserId, item.CatalogItem.Id, token);
        }
    });
}
