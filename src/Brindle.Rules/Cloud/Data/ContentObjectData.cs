using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>Something that a player gets: an item, money or points.</summary>
public sealed record ContentObjectData
{
    /// <summary>One of <see cref="Constants.ContentObjectType"/>.</summary>
    public string? ContentType { get; init; }

    public int Amount { get; init; }

    public CatalogItemData? CatalogItem { get; init; }

    /// <summary>One of <see cref="Constants.CurrencyId"/>.</summary>
    public string? CurrencyId { get; init; }

    public string? ScoreId { get; init; }

    [MemberNotNullWhen(true, nameof(CatalogItem))]
    public bool HasCatalogItem => CatalogItem is { IsValid: true };
}
