using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Shows what players have won.</summary>
public interface IZandleInventoryModel
{
    ZandleCatalogItemInfo GetCatalogItemInfo(string catalogItemId);

    Task<List<ZandleInventoryItem>> GetPlayerInventoryItems(LoadingMode loadingMode, string userId);
}

/// <inheritdoc />
public sealed class ZandleInventoryModel(IZandleInventoryRepository inventoryRepository) : IZandleInventoryModel
{
    public ZandleCatalogItemInfo GetCatalogItemInfo(string catalogItemId) => inventoryRepository.GetCatalogItemInfo(catalogItemId);

    public Task<List<ZandleInventoryItem>> GetPlayerInventoryItems(LoadingMode loadingMode, string userId) =>
        inventoryRepository.GetPlayerInventoryItems(loadingMode, userId);
}
