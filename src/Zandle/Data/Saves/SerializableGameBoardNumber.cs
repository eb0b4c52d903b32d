using System.Text.Json.Serialization;

namespace Kestrova.Zandle.Data.Saves;

/// <summary>A cell as it is stored.</summary>
public sealed record SerializableGameBoardNumber(
    [property: JsonPropertyName("_id"), JsonPropertyOrder(0)] int Id,
    [property: JsonPropertyName("_number"), JsonPropertyOrder(2)] int Number,
    [property: JsonPropertyName("_row"), JsonPropertyOrder(3)] int Row,
    [property: JsonPropertyName("_column"), JsonPropertyOrder(4)] int Column,
    [property: JsonPropertyName("_dead"), JsonPropertyOrder(1)] bool IsDead);
