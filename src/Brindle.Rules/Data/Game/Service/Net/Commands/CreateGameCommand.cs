/*
 * Carries the variant and the limits of a new game. The variant travels in its own numbering, so
 * sender and receiver each map it instead of casting.
 */
using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Data.Game.Service.Net.Commands;

public sealed class CreateGameCommand(string instigatorId, SerializableGameVariant game, int maxRounds, int maxScore)
    : GameCommand(instigatorId, GameCommandId.CreateGame)
{
    [JsonPropertyName("game")]
    public SerializableGameVariant Game { get; } = game;

    [JsonPropertyName("maxRounds")]
    public int MaxRounds { get; } = maxRounds;

    [JsonPropertyName("maxScore")]
    public int MaxScore { get; } = maxScore;
}
