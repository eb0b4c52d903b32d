using System.Text.Json.Serialization;

namespace Kestrova.Common.Data.Chat;

/// <param name="message">The kind of the message, a colon, and what it says.</param>
public sealed class PostMessageCommand(string instigatorId, string message) : ChatCommand(instigatorId, ChatCommandId.PostMessage)
{
    [JsonPropertyName("_message")]
    public string Message { get; } = message;

    /// <summary>Tells a line that is sent again, because its answer was lost, from one that is said twice.</summary>
    [JsonPropertyName("id"), JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public Guid? Id { get; init; }
}
