/*
 * Makes a prize row tied to its mini-game, the currency kept as text.
 */
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Core.Cloud.Data;

namespace Kestrova.Common.Data.Mappers;

public static class MiniGamePrizeEntryMapper
{
    public static MiniGamesPrizeEntry Map(MiniGamePrizeData prize, string miniGameId) => new(prize.Id, miniGameId, prize.CurrencyId, prize.Amount);
}
