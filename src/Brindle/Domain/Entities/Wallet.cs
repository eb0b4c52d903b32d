/*
 * Pairs an owner with a fixed balance in one currency.
 */
namespace Kestrova.Common.Domain.Entities;

/// <summary>What an owner holds of one currency.</summary>
public sealed class Wallet(string ownerId, CurrencyId currencyId, int balance)
{
    public static Wallet Empty => new("", CurrencyId.Undefined, 0);

    public string OwnerId { get; } = ownerId;

    public CurrencyId CurrencyId { get; } = currencyId;

    public int Balance { get; } = balance;

    /// <summary>
    /// Looks at the currency alone: a zero balance in a defined currency is not empty.
    /// </summary>
    public bool IsEmpty => CurrencyId == CurrencyId.Undefined;
}
