using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>A tile as it travels; no tile has -1 on both sides.</summary>
public class SerializableDice(int sideA, int sideB)
{
    [JsonPropertyName("sideA"), JsonPropertyOrder(-2)]
    public int SideA { get; } = sideA;

    [JsonPropertyName("sideB"), JsonPropertyOrder(-1)]
    public int SideB { get; } = sideB;
}
