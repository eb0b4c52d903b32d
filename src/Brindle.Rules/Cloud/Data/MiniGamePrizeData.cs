/*
 * Describes one prize by id, currency and amount; only the id is required, so a valid prize may
 * have an empty currency.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A prize of a mini-game.</summary>
public sealed record MiniGamePrizeData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    [AllowNull]
    public string CurrencyId { get; init => field = value ?? ""; } = "";

    public int Amount { get; init; }

    public bool IsValid => Id.Length > 0;
}
