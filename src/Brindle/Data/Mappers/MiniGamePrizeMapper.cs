/*
 * Turns a prize row into its domain form, its currency text read by CurrencyIdMapper.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class MiniGamePrizeMapper
{
    public static MiniGamePrize Map(MiniGamesPrizeEntry row) => new(row.Id, CurrencyIdMapper.Map(row.CurrencyId), row.CurrencyAmount);
}
