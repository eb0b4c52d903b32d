/*
 * Describes one offer of the shop as it is read from JSON; a null id is replaced when set, so the
 * validity test can measure its length.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>An offer of the shop.</summary>
public sealed record ShopItemData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public int Sale { get; init; }

    /// <summary>
    /// The JSON name is in the singular, but the value is a list.
    /// </summary>
    [JsonPropertyName("price")]
    public IReadOnlyList<PriceData>? Prices { get; init; }

    public string? Group { get; init; }

    [JsonPropertyName("src")]
    public string? Image { get; init; }

    public string? Name { get; init; }

    public string? Description { get; init; }

    [JsonPropertyName("onetimeOffer")]
    public bool IsOneTimeOffser { get; init; }

    public IReadOnlyList<ContentObjectData>? Content { get; init; }

    public bool IsValid => Id.Length > 0;
}
