/*
 * Reads catalog descriptions and players' inventories from the back end, and adds items to the
 * player's own. Injected mappers turn the answers into the game's types. The two inventory methods
 * log their failures and go on, while an exception in the catalog lookup reaches the caller.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc />
public sealed class ZandleInventoryRepository(
    INimbalDataSourceMapper dataSourceMapper,
    IZandleInventoryItemMapper inventoryItemMapper,
    IZandleCatalogItemInfoMapper catalogItemInfoMapper,
    INimbalApplication nimbalApplication) : IZandleInventoryRepository
{
    private readonly ICatalogService _catalogService = nimbalApplication.GetCatalogService();
    private readonly IInventoryService _inventoryService = nimbalApplication.GetInventoryService();

    /// <summary>
    /// The language is looked up at each call, so a later call follows a change of language.
    /// </summary>
    public ZandleCatalogItemInfo GetCatalogItemInfo(string catalogItemId) =>
        catalogItemInfoMapper.Map(_catalogService.GetCatalogItemInfo(catalogItemId, LocalizationSystem.Instance.ActiveLocalization.LanguageCode));

    /// <summary>
    /// An empty list can mean an empty inventory or a failed read; only the log tells which.
    /// </summary>
    public async Task<List<ZandleInventoryItem>> GetPlayerInventoryItems(LoadingMode loadingMode, string userId)
    {
        try
        {
            var items = await _inventoryService.GetPlayerInventoryItems(dataSourceMapper.Map(loadingMode), userId);
            // Mapped inside the try block, so one item that makes the mapper throw empties the
            // entire answer.
            return [.. items.Select(inventoryItemMapper.Map)];
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            return [];
        }
    }

    /// <summary>
    /// Callers are not told of a failure, which is logged as an error.
    /// </summary>
    public void AddItemToPlayerInventory(string catalogItemId, int amount)
    {
        try
        {
            _inventoryService.AddItemToPlayerInventory(catalogItemId, amount);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }
}
