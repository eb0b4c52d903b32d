/*
 * Names the very tile that is drawn. The sender picks it, even for a random draw, and a receiver
 * refuses a command that names none.
 */
using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Data.Game.Service.Net.Commands;

public sealed class PickBoneyardDiceCommand(string instigatorId, SerializableDice boneyardDice)
    : GameCommand(instigatorId, GameCommandId.PickBoneyardDice)
{
    [JsonPropertyName("boneyardDice")]
    public SerializableDice BoneyardDice { get; } = boneyardDice;
}
