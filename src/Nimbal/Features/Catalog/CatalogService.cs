using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Catalog;

namespace Kestrova.Nimbal.Features.Catalog;

/// <summary>Tells the game what the catalog's items are called.</summary>
public sealed class CatalogService(ICatalogItemsRepository catalogItemsRepository) : ICatalogService
{
    private const string DefaultLanguage = "en";

    private readonly ICatalogItemsRepository _catalogItemsRepository = catalogItemsRepository;

    public IReadOnlyList<CatalogItem> GetCatalogItems() => _catalogItemsRepository.GetCatalogItems();

    public CatalogItemInfo GetCatalogItemInfo(string catalogItemId, string? language)
    {
        if (!_catalogItemsRepository.Contains(catalogItemId))
            throw new ArgumentException($"Requested catalog item '{catalogItemId}' is not present in database.");

        var storedLanguage = string.IsNullOrEmpty(language) ? DefaultLanguage : language.ToLowerInvariant();
        return _catalogItemsRepository.GetCatalogItemInfo(catalogItemId, storedLanguage)
            ?? throw new InvalidOperationException("Unexpected behavior!");
    }
}
