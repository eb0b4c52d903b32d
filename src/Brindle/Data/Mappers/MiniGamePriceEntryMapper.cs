/*
 * Makes a price row tied to its mini-game, a missing currency becoming empty text.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class MiniGamePriceEntryMapper
{
    public static MiniGamesPriceEntry Map(PriceData price, string miniGameId) => new(miniGameId, price.CurrencyId ?? "", price.Amount);
}
