/*
 * Ties one of the server's balances to its player, the currency kept as text.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class PlayerBalanceEntryMapper
{
    public static PlayerBalanceEntry Map(MoneyData money, string playerId) => new(playerId, money.CurrencyId, money.Amount);
}
