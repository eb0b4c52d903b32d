/*
 * Translates currencies between the back end's names and the game's ids, and tells which currency
 * pays for a hint. Lightbulbs are the only currency known here, and whatever else is asked for
 * falls back to None.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Knows the currencies by the back end's names.</summary>
public interface IZandleCurrencyIdMapper
{
    ZandleCurrencyId Map(string currencyId);

    /// <summary>The currency that a hint is paid with.</summary>
    ZandleCurrencyId Map(GameHintId hintId);

    string Map(ZandleCurrencyId currencyId);
}

/// <inheritdoc />
public sealed class ZandleCurrencyIdMapper : IZandleCurrencyIdMapper
{
    private const string Lightbulbs = "lightbulbs";

    public ZandleCurrencyId Map(string currencyId) => currencyId == Lightbulbs ? ZandleCurrencyId.Lightbulbs : ZandleCurrencyId.None;

    /// <summary>
    /// Only the Lightbulb hint costs lightbulbs; Swap, Bomb, Undo and Eraser give None.
    /// </summary>
    public ZandleCurrencyId Map(GameHintId hintId) => hintId == GameHintId.Lightbulb ? ZandleCurrencyId.Lightbulbs : ZandleCurrencyId.None;

    /// <summary>
    /// An unknown name does not survive a round trip: "coins" is read as None, and None is not
    /// written back as "coins".
    /// </summary>
    public string Map(ZandleCurrencyId currencyId) => currencyId == ZandleCurrencyId.Lightbulbs ? Lightbulbs : string.Empty;
}
