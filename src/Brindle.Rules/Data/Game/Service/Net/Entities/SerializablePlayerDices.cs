using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>The hand that is dealt to a player.</summary>
public sealed class SerializablePlayerDices(string ownerId, SerializablePlayerDice[] dices)
{
    [JsonPropertyName("ownerId")]
    public string OwnerId { get; } = ownerId;

    [JsonPropertyName("dices")]
    public SerializablePlayerDice[] Dices { get; } = dices;
}
