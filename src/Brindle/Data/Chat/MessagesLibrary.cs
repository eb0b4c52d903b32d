using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Chat;

/// <summary>The phrases that can be sent, in the order in which they are offered.</summary>
public sealed record MessagesLibrary(IReadOnlyList<MessagesLibraryEntry> Entries)
{
    public const string LibResName = "KS_MessagesLibrary";

    /// <summary>None when the file is missing.</summary>
    public static Task<MessagesLibrary?> Load() => Task.Run(static () =>
        Resources.LoadText($"Brindle/{LibResName}") is { } text ? JsonSerializer.Deserialize(text, MessagesLibraryJson.Default.MessagesLibrary) : null);

    public List<MessagesLibraryEntry> GetEntries() => [.. Entries];
}

[JsonSourceGenerationOptions(
    UseStringEnumConverter = true,
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(MessagesLibrary))]
internal sealed partial class MessagesLibraryJson : JsonSerializerContext;
