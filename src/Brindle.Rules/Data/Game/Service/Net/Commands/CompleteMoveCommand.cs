/*
 * Carries a player's move: the tile he plays and the tile it is joined to. The receiving copy maps
 * both back before its model applies the move.
 */
using System.Text.Json.Serialization;
using Kestrova.Common.Data.Game.Service.Net.Entities;

namespace Kestrova.Common.Data.Game.Service.Net.Commands;

public sealed class CompleteMoveCommand(string instigatorId, SerializableDice activeDice, SerializableDice connectToDice)
    : GameCommand(instigatorId, GameCommandId.CompleteMove)
{
    /// <summary>
    /// Travels as actionDice, unlike the property's name; a copy that writes another name is
    /// refused, as the constructor parameter is required.
    /// </summary>
    [JsonPropertyName("actionDice")]
    public SerializableDice ActiveDice { get; } = activeDice;

    [JsonPropertyName("connectToDice")]
    public SerializableDice ConnectToDice { get; } = connectToDice;
}
