/*
 * Holds one catalogue entry read from JSON; a null or missing id becomes empty, which makes the
 * entry invalid.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>An item of the catalogue, without what is inside it.</summary>
public record CatalogItemBaseData
{
    /// <summary>
    /// AllowNull lets a JSON null pass CloudJson's nullability check; the setter then stores an
    /// empty string.
    /// </summary>
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public string? Name { get; init; }

    [JsonPropertyName("src")]
    public string? Image { get; init; }

    public string? Description { get; init; }

    public string? ItemType { get; init; }

    public string? ItemClass { get; init; }

    public int Power { get; init; }

    [JsonPropertyName("cumulative")]
    public bool IsCumulative { get; init; }

    public bool IsValid => Id.Length > 0;
}
