namespace Kestrova.Common.Domain.Entities;

/// <summary>What can be earned and spent.</summary>
public enum CurrencyId
{
    None = 0,
    Coins = 1,
    Crystals = 2,
    Tickets = 3,
    Chips = 4,
    Cash = 5,
    Undefined = 6,
}
