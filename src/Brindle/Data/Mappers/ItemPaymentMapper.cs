/*
 * Builds a price from a row. An offer's price comes from its Shop row, not from the amount of the
 * part it gives.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class ItemPaymentMapper
{
    public static ItemPayment Map(ShopItemEntry row) => new(CurrencyIdMapper.Map(row.Shop.PriceCurrencyId), row.Shop.PriceAmount);

    public static ItemPayment Map(MiniGamesPriceEntry row) => new(CurrencyIdMapper.Map(row.PriceCurrencyId), row.PriceQuantity);
}
