/*
 * Holds the tiles left over and the hands for one round. Its arrays may still contain nulls after
 * parsing, which the receiver looks for before mapping.
 */
using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net.Entities;

/// <summary>The deal of a round.</summary>
public sealed class SerializableStartRoundData(SerializableDice[] boneyardDices, SerializablePlayerDices[] playersDices)
{
    [JsonPropertyName("boneyardDices")]
    public SerializableDice[] BoneyardDices { get; } = boneyardDices;

    [JsonPropertyName("playersDices")]
    public SerializablePlayerDices[] PlayersDices { get; } = playersDices;
}
