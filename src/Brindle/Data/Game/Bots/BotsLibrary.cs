using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Game.Bots;

/// <summary>Those who play when nobody else is there.</summary>
/// <param name="DefaultBot">Takes the seat of a player who has left.</param>
public sealed record BotsLibrary(BotsLibraryEntry DefaultBot, IReadOnlyList<BotsLibraryEntry> Bots)
{
    public const string LibResName = "BrindleBotsLibrary";

    /// <summary>The bots that the game comes with; none when their file is missing.</summary>
    public static Task<BotsLibrary?> Load() => Task.Run(static () =>
        Resources.LoadText($"Brindle/{LibResName}") is { } text ? JsonSerializer.Deserialize(text, BotsLibraryJson.Default.BotsLibrary) : null);

    public List<BotsLibraryEntry> GetBots() => [.. Bots];
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    RespectNullableAnnotations = true,
    RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(BotsLibrary))]
internal sealed partial class BotsLibraryJson : JsonSerializerContext;
