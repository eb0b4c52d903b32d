/*
 * Holds one page of offers with its cursor; an empty list is valid, a missing one is not.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A page of the shop.</summary>
public sealed record ShopItemsData
{
    public string? Cursor { get; init; }

    public IReadOnlyList<ShopItemData>? Items { get; init; }

    [MemberNotNullWhen(true, nameof(Items))]
    public bool IsValid => Items is not null;
}
