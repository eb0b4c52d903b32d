/*
 * Contract for turning a player's shop item into its view model.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

public interface IInventoryShopItemViewModelMapper
{
    InventoryShopItemViewModel Map(PlayerInventoryShopItem item);
}
