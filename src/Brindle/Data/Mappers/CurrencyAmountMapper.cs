/*
 * Turns a balance row into a domain amount, its currency text read by CurrencyIdMapper.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class CurrencyAmountMapper
{
    public static CurrencyAmount Map(PlayerBalanceEntry row) => new(CurrencyIdMapper.Map(row.CurrencyId), row.Amount);
}
