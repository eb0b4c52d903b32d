using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Chat;

/// <summary>Something that is to happen in a room's chat, as it travels.</summary>
/// <param name="instigatorId">Who wants it.</param>
public class ChatCommand(string instigatorId, ChatCommandId command)
{
    /// <summary>Marks these commands among all that a room's channel carries.</summary>
    public const byte DataCode = 2;

    [JsonPropertyName("command"), JsonPropertyOrder(-2)]
    public ChatCommandId Command { get; } = command;

    [JsonPropertyName("instigatorId"), JsonPropertyOrder(-1)]
    public string InstigatorId { get; } = instigatorId;

    public string Serialized() => JsonSerializer.Serialize(this, GetType(), ChatCommandsJson.Default);

    public static T Deserialize<T>(string json) where T : ChatCommand =>
        (T?)JsonSerializer.Deserialize(json, typeof(T), ChatCommandsJson.Default) ?? throw new JsonException("Nobody says anything.");

    /// <summary>Only what all commands have: their kind, and who wants it.</summary>
    public static ChatCommand DeserializeCommandSignature(string json) => Deserialize<ChatCommand>(json);
}
