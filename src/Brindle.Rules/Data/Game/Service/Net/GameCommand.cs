using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Game.Service.Net;

/// <summary>Something that is to happen in every copy of a game, as it travels between them.</summary>
/// <param name="instigatorId">Who wants it.</param>
public class GameCommand(string instigatorId, GameCommandId command)
{
    [JsonPropertyName("command"), JsonPropertyOrder(-2)]
    public GameCommandId Command { get; } = command;

    [JsonPropertyName("instigatorId"), JsonPropertyOrder(-1)]
    public string InstigatorId { get; } = instigatorId;

    public string Serialized() => JsonSerializer.Serialize(this, GetType(), GameCommandsJson.Default);

    /// <summary>The whole command. A text that leaves something out is refused.</summary>
    public static T Deserialize<T>(string json) where T : GameCommand =>
        (T?)JsonSerializer.Deserialize(json, typeof(T), GameCommandsJson.Default) ?? throw new JsonException("There is no command.");

    /// <summary>Only what all commands have: their kind, and who wants it.</summary>
    public static GameCommand DeserializeCommandSignature(string json) => Deserialize<GameCommand>(json);
}
