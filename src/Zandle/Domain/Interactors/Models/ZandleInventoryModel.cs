/*
 * Passes questions about awards and a player's inventory on to the repository. Only the lookup of
 * a single item turns a failure into an answer.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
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
    /// <remarks>An award whose name cannot be read is shown without it.</remarks>
    public ZandleCatalogItemInfo GetCatalogItemInfo(string catalogItemId)
    {
        try
        {
            return inventoryRepository.GetCatalogItemInfo(catalogItemId);
        }
        catch (Exception exception)
        {
            // The caller gets an info with empty texts, not null, so one unreadable item does not
            // stop a whole list from being shown.
            Log.PublicWarning(exception);
            return new(string.Empty, string.Empty);
        }
    }

    /// <summary>
    /// Nothing is caught here: a failed request reaches whoever awaits the task.
    /// </summary>
    public Task<List<ZandleInventoryItem>> GetPlayerInventoryItems(LoadingMode loadingMode, string userId) =>
        inventoryRepository.GetPlayerInventoryItems(loadingMode, userId);
}
