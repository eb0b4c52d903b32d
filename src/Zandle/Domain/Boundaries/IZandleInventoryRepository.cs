using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>What players have won.</summary>
public interface IZandleInventoryRepository
{
    ZandleCatalogItemInfo GetCatalogItemInfo(string catalogItemId);

    /// <summary>The player's things; an empty list when they cannot be read.</summary>
    Task<List<ZandleInventoryItem>> GetPlayerInventoryItems(LoadingMode loadingMode, string userId);

    void AddItemToPlayerInventory(string catalogItemId, int amount);
}
