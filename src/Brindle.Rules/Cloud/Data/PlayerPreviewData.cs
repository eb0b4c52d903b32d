/*
 * Carries what a ranking shows of a player; a null id is replaced when set, and only a non-empty
 * id makes the entry valid.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>What a ranking shows of a player.</summary>
public sealed record PlayerPreviewData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public string? Location { get; init; }

    public string? DisplayName { get; init; }

    public string? AvatarUrl { get; init; }

    public bool IsValid => Id.Length > 0;
}
