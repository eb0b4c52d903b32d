/*
 * Fills the catalog tables from the catalog asset. SyncCatalogConfiguration hands over to the base
 * class's Sync, which compares the asset's hash with the stored note and calls Write, inside a
 * transaction, only when the two differ. The new hash is noted after the transaction, so an
 * exception that leaves it keeps the old hash and the next sync tries again.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Data.SharedPreferences;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Copies the catalog into the database.</summary>
public interface ICatalogConfigurationGateway
{
    Task SyncCatalogConfiguration(string assetPath);
}

/// <inheritdoc cref="ICatalogConfigurationGateway"/>
public sealed class CatalogConfigurationGateway(IDatabase database, ISharedPreferencesGateway sharedPreferencesGateway)
    : ConfigurationGateway<CatalogConfigurationAsset>(database, sharedPreferencesGateway, SyncNoteKey),
        ICatalogConfigurationGateway
{
    /// <summary>
    /// Part of the stored note's key: under a new value the saved hash is not found.
    /// </summary>
    public const string SyncNoteKey = "catalog";

    public Task SyncCatalogConfiguration(string assetPath) => Sync(assetPath);

    protected override void Write(CatalogConfigurationAsset asset)
    {
        foreach (var item in asset.Items)
        {
            // Writes the item before the texts that carry its id; a repeated ItemId overwrites the
            // earlier row.
            Database.Execute(
                """
                INSERT INTO CATALOG_ITEMS(ID, PATH, FAMILY, CLASS) VALUES(?, ?, ?, ?)
                ON CONFLICT(ID) DO UPDATE SET PATH = excluded.PATH, FAMILY = excluded.FAMILY, CLASS = excluded.CLASS;
                """,
                item.ItemId, item.ItemPath, item.ItemFamily, item.ItemClass);
            foreach (var (language, title, description) in item.Localization)
            {
                // Languages are stored in lower case, so "en-US" and "EN-us" share the one row
                // "en-us" and the later text stays.
                Database.Execute(
                    """
                    INSERT INTO CATALOG_ITEMS_LOCALIZATIONS(CATALOG_ITEM_ID, LANGUAGE, TITLE, DESCRIPTION) VALUES(?, ?, ?, ?)
                    ON CONFLICT(CATALOG_ITEM_ID, LANGUAGE) DO UPDATE SET
                        TITLE = excluded.TITLE, DESCRIPTION = excluded.DESCRIPTION;
                    """,
                    item.ItemId, language.ToLowerInvariant(), title, description);
            }
        }
    }
}
