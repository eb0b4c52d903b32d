using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>Who plays, in turn order, and the deal of the first round.</summary>
public sealed class SerializableStartGameData(string[] playersIds, SerializableDice[] boneyardDices, SerializablePlayerDices[] playersDices)
{
    [JsonPropertyName("playersIds")]
    public string[] PlayersIds { get; } = playersIds;

    [JsonPropertyName("boneyardDices")]
    public SerializableDice[] BoneyardDices { get; } = boneyardDices;

    [JsonPropertyName("playersDices")]
    public SerializablePlayerDices[] PlayersDices { get; } = playersDices;
}
