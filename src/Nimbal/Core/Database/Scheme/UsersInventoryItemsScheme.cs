/*
 * Holds the inventory table's SQL names as constants. Cursor getters such as SqlCursor.GetInt look
 * a column up by name, so a string here must match the column that a query returns.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table USERS_INVENTORY_ITEMS and its columns.</summary>
public static class UsersInventoryItemsScheme
{
    public const string TableName = "USERS_INVENTORY_ITEMS";

    public const string UserId = "USER_ID";
    public const string CatalogItemId = "CATALOG_ITEM_ID";
    public const string Amount = "AMOUNT";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string IsDirty = "IS_DIRTY";
    public const string Token = "TOKEN";
}
