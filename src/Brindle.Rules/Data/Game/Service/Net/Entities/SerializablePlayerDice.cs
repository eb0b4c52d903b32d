using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>A tile that is dealt to a player.</summary>
public sealed class SerializablePlayerDice(string ownerId, int sideA, int sideB) : SerializableDice(sideA, sideB)
{
    [JsonPropertyName("ownerId")]
    public string OwnerId { get; } = ownerId;
}
