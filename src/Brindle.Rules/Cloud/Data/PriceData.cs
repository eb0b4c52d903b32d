namespace Kestrova.Core.Cloud.Data;

/// <summary>A price in one currency.</summary>
public sealed record PriceData
{
    public int Amount { get; init; }

    /// <summary>One of <see cref="Constants.CurrencyId"/>.</summary>
    public string? CurrencyId { get; init; }
}
