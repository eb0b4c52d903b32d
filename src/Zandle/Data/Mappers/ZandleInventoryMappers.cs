/*
 * Converts the back end's catalog and a player's winnings into the game's own types. An inventory
 * item holds a catalog item, so its mapper hands that part to the catalog mapper and converts the
 * amount and dates itself. Titles and descriptions are copied by a mapper of their own.
 */
using Kestrova.Core.Extentions;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads the back end's catalog.</summary>
public interface IZandleCatalogItemMapper
{
    ZandleCatalogItem Map(CatalogItem item);
}

/// <inheritdoc />
public sealed class ZandleCatalogItemMapper : IZandleCatalogItemMapper
{
    /// <summary>
    /// Class and family are read separately, and each falls back to None for a name it does not
    /// know. An item of class "achievements" with family "events" thus becomes Achievements with
    /// family None, and is not rejected.
    /// </summary>
    public ZandleCatalogItem Map(CatalogItem item) => new(
        item.Id,
        item.Path,
        item.Class == "achievements" ? ZandleCatalogItemClass.Achievements : ZandleCatalogItemClass.None,
        item.Family switch
        {
            "daily_challenges" => ZandleCatalogItemFamily.DailyChallenges,
            "tournaments" => ZandleCatalogItemFamily.Tournaments,
            _ => ZandleCatalogItemFamily.None,
        });
}

/// <summary>Reads what the things of the catalog are called.</summary>
public interface IZandleCatalogItemInfoMapper
{
    ZandleCatalogItemInfo Map(CatalogItemInfo info);
}

/// <inheritdoc />
public sealed class ZandleCatalogItemInfoMapper : IZandleCatalogItemInfoMapper
{
    public ZandleCatalogItemInfo Map(CatalogItemInfo info) => new(info.Title, info.Description);
}

/// <summary>Reads what a player has won.</summary>
public interface IZandleInventoryItemMapper
{
    ZandleInventoryItem Map(InventoryItem item);
}

/// <inheritdoc />
public sealed class ZandleInventoryItemMapper(IZandleCatalogItemMapper catalogItemMapper) : IZandleInventoryItemMapper
{
    public ZandleInventoryItem Map(InventoryItem item) =>
        new(catalogItemMapper.Map(item.CatalogItem), item.Amount, item.CreatedAt.ToDateTime(), item.UpdatedAt.ToDateTime());
}
