using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Chat;

/// <summary>The emoji that can be sent, in the order in which they are offered.</summary>
public sealed record EmojiLibrary(IReadOnlyList<EmojiLibraryEntry> Entries)
{
    public const string LibResName = "KS_EmojiLibrary";

    /// <summary>None when the file is missing.</summary>
    public static Task<EmojiLibrary?> Load() => Task.Run(static () =>
        Resources.LoadText($"Brindle/{LibResName}") is { } text ? JsonSerializer.Deserialize(text, EmojiLibraryJson.Default.EmojiLibrary) : null);

    public List<EmojiLibraryEntry> GetEntries() => [.. Entries];
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(EmojiLibrary))]
internal sealed partial class EmojiLibraryJson : JsonSerializerContext;
