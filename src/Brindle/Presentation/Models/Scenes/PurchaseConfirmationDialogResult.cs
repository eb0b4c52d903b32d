namespace Kestrova.Common.Presentation.Models.Scenes;

/// <summary>Whether the player wants the style for its price.</summary>
/// <param name="InventoryShopItem">None when nothing was asked.</param>
public readonly record struct PurchaseConfirmationDialogResult(InventoryShopItemViewModel? InventoryShopItem, bool IsPurchaseConfirmed)
{
    public static PurchaseConfirmationDialogResult None => default;

    public bool IsNone => InventoryShopItem is null;
}
