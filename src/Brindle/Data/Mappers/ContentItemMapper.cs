/*
 * Builds the content of offers and awards from joined rows, reading currency and score texts into
 * enumeration values. Where a row has no catalog item, the content's item is null.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class ContentItemMapper
{
    public static ContentItem Map(ShopItemEntry row) =>
        new(Map(row.CatalogItem), ScoreType.None, CurrencyIdMapper.Map(row.PurchaseCurrencyId), row.PurchaseAmount);

    public static ContentItem Map(TournamentAwardEntry row) => Map(row, row.CatalogItem);

    public static ContentItem Map(LeagueAwardEntry row) => Map(row, row.CatalogItem);

    /// <summary>
    /// Both award rows pass as BaseAwardEntry, with the catalog item given apart because each
    /// overload reads it from its own row type.
    /// </summary>
    private static ContentItem Map(BaseAwardEntry award, CatalogItemEntry? item) =>
        new(Map(item), CloudNames.ScoreTypeMapper.Map(award.ScoreId), CurrencyIdMapper.Map(award.CurrencyId), award.Amount);

    private static CatalogItem? Map(CatalogItemEntry? item) => item is null ? null : CatalogItemMapper.Map(item);
}
