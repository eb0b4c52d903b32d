/*
 * Joins the styles and goods into the lists that the server looks things up in, once, when the
 * rules are built.
 */
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>What the shop sells.</summary>
public sealed record ShopRules
{
    public ShopRules(IReadOnlyList<Style> appStyles, IReadOnlyList<Style> tileStyles, IReadOnlyList<ShopItemData> goods)
    {
        (AppStyles, TileStyles, Goods) = (appStyles, tileStyles, goods);
        // The copies carry IsOfTiles, which JSON leaves out. Without it a tile style would get the
        // item id and group of an app style.
        Styles = [.. appStyles, .. tileStyles.Select(style => style with { IsOfTiles = true })];
        Offers = [.. Styles.Select(style => style.Offer), .. goods];
    }

    public IReadOnlyList<Style> AppStyles { get; }

    public IReadOnlyList<Style> TileStyles { get; }

    /// <summary>Money for other money, as clients get it.</summary>
    public IReadOnlyList<ShopItemData> Goods { get; }

    internal IReadOnlyList<Style> Styles { get; }

    internal IReadOnlyList<ShopItemData> Offers { get; }
}
