using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The style shop: what the player can wear, and what he could buy.</summary>
public interface IPlayerInventoryShopModel
{
    /// <summary>What he owns comes first.</summary>
    IProperty<List<PlayerInventoryShopItem>> InventoryItems();

    /// <summary>Answers <see cref="OperationResult.None"/> while an earlier call is at work.</summary>
    Task<OperationResult> Initialize(LoadingMode loadingMode, PlayerInventoryShopItemGroup itemGroup);

    Task<PurchaseOperationResult> PurchaseInventoryItem(string shopItemId, string catalogItemId);

    EquipInventoryResult EquipInventoryItem(string shopItemId, string catalogItemId);
}
