namespace Kestrova.Core.Cloud.Forms;

/// <summary>Buys an item of the shop for one of its prices.</summary>
public class BuyShopItemForm : OnceOnlyForm
{
    public string? ItemId { get; init; }

    public string? CurrencyId { get; init; }

    public static BuyShopItemForm Create(string itemId, string currencyId) => new RegularForm { ItemId = itemId, CurrencyId = currencyId };

    /// <summary>An item of the game for a currency of the game.</summary>
    public sealed class RegularForm : BuyShopItemForm;
}
