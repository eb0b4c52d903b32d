/*
 * Holds a player's money, read from the JSON field "wallet"; an empty list is valid, a missing one
 * is not.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player's money.</summary>
public sealed record WalletData
{
    [JsonPropertyName("wallet")]
    public IReadOnlyList<MoneyData>? Money { get; init; }

    [MemberNotNullWhen(true, nameof(Money))]
    public bool IsValid => Money is not null;
}
