namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The game's currencies.</summary>
public enum ZandleCurrencyId
{
    None = 0,
    Lightbulbs = 1,
}
