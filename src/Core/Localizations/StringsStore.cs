/*
 * Loads the languages from JSON assets and offers them as one store. Instance asks Resources for
 * AssetPath, for which Read is registered as the loader. Read takes the file names from the index
 * asset, and ReadLanguage makes a Localization of each, merging in the running game's own texts.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Engine;

namespace Kestrova.Core.Localizations;

/// <summary>The languages that the game speaks, and the one for players whose language it does not.</summary>
public sealed record StringsStore(Localization Default, IReadOnlyList<Localization> Localizations)
{
    public const string AssetPath = "Localizations/StringsStore";

    /// <summary>
    /// Runs before Instance is first used, so the loader is registered before the path is loaded;
    /// using the constant AssetPath alone does not trigger it.
    /// </summary>
    static StringsStore() => Resources.Register(AssetPath, Read);

    public static StringsStore Instance => Resources.Load<StringsStore>(AssetPath)
        ?? throw new InvalidOperationException($"The assets hold no \"{AssetPath}\".");

    private static StringsStore Read()
    {
        var files = Parse(AssetPath, LocalizationJson.Default.StringArray);
        var localizations = Array.ConvertAll(files, ReadLanguage);
        // The first file in the index becomes the default, so its order matters, and an empty
        // index fails here.
        return new(localizations[0], localizations);
    }

    /// <summary>What the running game says in its own words goes before what all games say.</summary>
    private static Localization ReadLanguage(string file)
    {
        var shared = Parse($"Localizations/{file}", LocalizationJson.Default.Localization);
        var own = Resources.LoadBytes(ThisGame.Asset($"Localizations/{file}.json"));
        // The order decides, because LocalizationSystem keeps the first text of an id: own "Go"
        // ahead of shared "Start" shows "Go".
        return own is null ? shared : shared with { Strings = [.. JsonSerializer.Deserialize(own, LocalizationJson.Default.OwnTexts)!.Strings, .. shared.Strings] };
    }

    private static T Parse<T>(string path, System.Text.Json.Serialization.Metadata.JsonTypeInfo<T> type)
    {
        var content = Resources.LoadBytes(path + ".json") ?? throw new FileNotFoundException($"The assets hold no \"{path}.json\".");
        return JsonSerializer.Deserialize(content, type) ?? throw new InvalidDataException($"\"{path}.json\" is empty.");
    }
}

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, UseStringEnumConverter = true)]
[JsonSerializable(typeof(string[]))]
[JsonSerializable(typeof(Localization))]
[JsonSerializable(typeof(OwnTexts))]
internal sealed partial class LocalizationJson : JsonSerializerContext;
