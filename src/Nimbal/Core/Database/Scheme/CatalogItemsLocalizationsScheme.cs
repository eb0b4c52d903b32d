/*
 * Lists the columns for item texts by language; CATALOG_ITEM_ID corresponds by name to ID in
 * CATALOG_ITEMS.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table CATALOG_ITEMS_LOCALIZATIONS and its columns.</summary>
public static class CatalogItemsLocalizationsScheme
{
    public const string TableName = "CATALOG_ITEMS_LOCALIZATIONS";

    public const string CatalogItemId = "CATALOG_ITEM_ID";
    public const string Language = "LANGUAGE";
    public const string Title = "TITLE";
    public const string Description = "DESCRIPTION";
}
