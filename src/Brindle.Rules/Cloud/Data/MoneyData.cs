/*
 * Pairs a currency id with an amount; an empty id makes it invalid, an amount of 0 does not.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>An amount of one currency.</summary>
public sealed record MoneyData
{
    [AllowNull]
    public string CurrencyId { get; init => field = value ?? ""; } = "";

    public int Amount { get; init; }

    public bool IsValid => CurrencyId.Length > 0;
}
