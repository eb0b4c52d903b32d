using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>One of the files that describe the game to the framework. It is read only when its hash is new.</summary>
public sealed class ConfigurationAsset<TContent>(string text, Func<JsonTypeInfo<TContent>> type) where TContent : class
{
    /// <summary>Changes with every change of the content.</summary>
    public string AssetHash { get; } = Hash(text);

    public TContent Read() => JsonSerializer.Deserialize(text, type()) ?? throw new JsonException("The asset is empty.");

    /// <summary>FNV-1a: every start needs it, and a cryptographic hash would first load its library.</summary>
    private static string Hash(string text)
    {
        var hash = 14695981039346656037;
        foreach (var character in text)
            hash = unchecked((hash ^ character) * 1099511628211);
        return hash.ToString("X16", CultureInfo.InvariantCulture);
    }
}
