namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table CATALOG_ITEMS and its columns.</summary>
public static class CatalogItemsScheme
{
    public const string TableName = "CATALOG_ITEMS";

    public const string Id = "ID";
    public const string Class = "CLASS";
    public const string Family = "FAMILY";
    public const string Path = "PATH";
}
