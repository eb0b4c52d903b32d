/*
 * Looks up amounts in a player's list of currencies, where a null list becomes an empty one.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>What a player owns of each currency.</summary>
public sealed class PlayerBalance(string ownerId, List<CurrencyAmount>? currencies)
{
    public string OwnerId { get; } = ownerId;

    public List<CurrencyAmount> Currencies { get; } = currencies ?? [];

    public static PlayerBalance None => new("", null) { IsNone = true };

    public bool IsNone { get; set; }

    /// <summary>
    /// Takes the first entry of that currency, without adding up duplicates, and gives 0 when there
    /// is none.
    /// </summary>
    public long GetCurrencyAmount(CurrencyId currencyType) => Currencies.Find(currency => currency.Id == currencyType)?.Amount ?? 0;
}
