using Kestrova.Core.Cloud.Data;

namespace Kestrova.Brindle.Server.Economy;

/// <param name="Chance">How often it is drawn, beside the chances of the other prizes.</param>
public sealed record MiniGamePrize(string Id, string CurrencyId, int Amount, int Chance)
{
    public MiniGamePrizeData Data => new() { Id = Id, CurrencyId = CurrencyId, Amount = Amount };
}
