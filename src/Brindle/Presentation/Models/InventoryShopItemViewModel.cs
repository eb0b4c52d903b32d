namespace Kestrova.Common.Presentation.Models;

/// <summary>A style of the tiles or of the application, to wear or to buy.</summary>
public sealed class InventoryShopItemViewModel(string shopItemId, string catalogItemId)
{
    /// <summary>Empty when the style is not on sale.</summary>
    public string ShopItemId { get; set; } = shopItemId;

    public string CatalogItemId { get; set; } = catalogItemId;

    /// <summary>The style that the preview puts on.</summary>
    public string Preview { get; set; } = string.Empty;

    public int Price { get; set; }

    /// <summary>Empty when the style has no price.</summary>
    public string CurrencyIcon { get; set; } = string.Empty;

    public bool IsOwned { get; set; }

    public bool IsFree { get; set; }

    /// <summary>The player wears it.</summary>
    public bool IsSelected { get; set; }

    public bool IsElite { get; set; }

    /// <summary>It is being bought.</summary>
    public bool IsLoading { get; set; }
}
