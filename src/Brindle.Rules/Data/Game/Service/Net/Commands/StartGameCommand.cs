/*
 * Carries the players in turn order together with the finished deal, so that receiving copies
 * check and take over one deal instead of shuffling their own.
 */
using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Data.Game.Service.Net.Commands;

public sealed class StartGameCommand(string instigatorId, SerializableStartGameData data)
    : GameCommand(instigatorId, GameCommandId.StartGame)
{
    [JsonPropertyName("data")]
    public SerializableStartGameData Data { get; } = data;
}
