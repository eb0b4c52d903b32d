using System.Diagnostics;
using System.Text.Json;
using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>The values that come with the game. A file beside the cloud's own may name others, which then hold for all devices.</summary>
internal sealed class LocalConfiguration(CloudConditions conditions, string overridesFile) : ICloudConfiguration
{
    private IReadOnlyDictionary<string, string>? _fetched;
    private long _fetchedAt;

    public async Task<IReadOnlyDictionary<string, string>> Fetch(TimeSpan cacheExpiration)
    {
        // A clock that the player cannot set back, or old values would stay for years.
        if (_fetched is { } known && Stopwatch.GetElapsedTime(_fetchedAt) < cacheExpiration)
            return known;
        var values = await conditions.Call(Read).ConfigureAwait(false);
        (_fetched, _fetchedAt) = (values, Stopwatch.GetTimestamp());
        return values;
    }

    private Dictionary<string, string> Read()
    {
        var values = Parse(Resources.LoadText(ThisGame.Asset("Configuration/remote_config")) ?? "{}");
        try
        {
            if (File.Exists(overridesFile))
            {
                foreach (var (key, value) in Parse(File.ReadAllText(overridesFile)))
                    values[key] = value;
            }
        }
        catch (Exception error) when (error is JsonException or IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"{Path.GetFileName(overridesFile)} can not be read, so the game's own values hold: {error.Message}");
        }

        return values;
    }

    /// <summary>Values are texts. One written as JSON, which is easier on the eyes, is taken as that text.</summary>
    private static Dictionary<string, string> Parse(string json)
    {
        using var document = JsonDocument.Parse(json);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("An object was expected");
        var values = new Dictionary<string, string>();
        foreach (var property in document.RootElement.EnumerateObject())
            values[property.Name] = property.Value.ValueKind == JsonValueKind.String ? property.Value.GetString()! : property.Value.GetRawText();
        return values;
    }
}
