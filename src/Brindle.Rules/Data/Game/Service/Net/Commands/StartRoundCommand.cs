/*
 * Carries the deal of a round without the players. The receiver takes their ids from its own game
 * and checks the hands against them.
 */
using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Data.Game.Service.Net.Commands;

public sealed class StartRoundCommand(string instigatorId, SerializableStartRoundData data)
    : GameCommand(instigatorId, GameCommandId.StartRound)
{
    [JsonPropertyName("data")]
    public SerializableStartRoundData Data { get; } = data;
}
