using System.Text.Json.Serialization;

namespace Kestrova.Core.Http.Firebase;

/// <summary>What every request tells of its sender. No record, for its text form would show the token.</summary>
public class FirebaseRequestForm
{
    public string? PlayerId { get; set; }

    public string? UserId { get; set; }

    [JsonPropertyName("gametoken")]
    public string? GameToken { get; set; }

    [JsonPropertyName("lang")]
    public string? Language { get; set; }
}
