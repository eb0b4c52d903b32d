/*
 * Builds a mini-game from its row, prices and prizes, null lists becoming empty. An unlisted id
 * reads as Undefined, and CloudTime clamps the availability time.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Data.Mappers;

public static class MiniGameMapper
{
    /// <param name="prizes">Those of this mini-game only, as are the prices.</param>
    public static MiniGame Map(BaseMiniGameEntry row, List<MiniGamesPrizeEntry>? prizes, List<MiniGamesPriceEntry>? prices) => new(
        CloudNames.MiniGameIdMapper.Map(row.Id),
        CloudTime.ToDate(row.AvailableTime),
        prices?.ConvertAll(ItemPaymentMapper.Map) ?? [],
        prizes?.ConvertAll(MiniGamePrizeMapper.Map) ?? []);
}
