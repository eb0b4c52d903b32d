/*
 * Holds the items a player owns; an empty list is valid, a missing one is not.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>What a player owns.</summary>
public sealed record UserInventoryData
{
    public IReadOnlyList<UserInventoryItemData>? Inventory { get; init; }

    [MemberNotNullWhen(true, nameof(Inventory))]
    public bool IsValid => Inventory is not null;
}
