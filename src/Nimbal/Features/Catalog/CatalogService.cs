/*
 * Answers catalog queries from the repository: the item list passes through as it is, while the
 * texts of one item are looked up by language once its id is known to exist.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Catalog;

namespace Kestrova.Nimbal.Features.Catalog;

/// <summary>Tells the game what the catalog's items are called.</summary>
public sealed class CatalogService(ICatalogItemsRepository catalogItemsRepository) : ICatalogService
{
    private const string DefaultLanguage = "en";


    public IReadOnlyList<CatalogItem> GetCatalogItems() => catalogItemsRepository.GetCatalogItems();

    public CatalogItemInfo GetCatalogItemInfo(string catalogItemId, string? language)
    {
        // Checked first, so that an unknown id is reported apart from missing texts.
        if (!catalogItemsRepository.Contains(catalogItemId))
            throw new ArgumentException($"Requested catalog item '{catalogItemId}' is not present in database.");

        // Null and empty become "en", and "DE" becomes "de". The invariant rules keep the device's
        // culture from changing the key.
        var storedLanguage = string.IsNullOrEmpty(language) ? DefaultLanguage : language.ToLowerInvariant();
        // A known item without texts in this language throws; English is not tried instead.
        return catalogItemsRepository.GetCatalogItemInfo(catalogItemId, storedLanguage)
            ?? throw new InvalidOperationException("Unexpected behavior!");
    }
}
