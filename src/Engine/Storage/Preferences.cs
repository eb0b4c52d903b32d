/*
 * Keeps a table of texts in memory, read from its file at first use, and turns numbers and
 * booleans into text and back in the invariant culture. Setters only alter the table and raise a
 * flag; Save writes the whole table if that flag is up. One lock guards the table and the other
 * admits one save at a time. Save takes the writing lock first and releases the table's before it
 * writes, so reads need not wait for that write.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Engine;

/// <summary>The player's key-value preferences: integers, numbers and texts, kept in memory and written to one file.</summary>
public static class Preferences
{
    private static readonly Lock s_gate = new();
    private static readonly Lock s_writing = new();
    private static Dictionary<string, string>? s_values;
    private static bool s_changed;
    private static bool s_warned;

    private static string FilePath => PlayerData.PathOf("preferences.json");

    /// <summary>
    /// A missing key and a text that is no integer both give the default: after SetFloat stores
    /// 12.5, GetInt returns defaultValue.
    /// </summary>
    public static int GetInt(string key, int defaultValue = 0) =>
        int.TryParse(Find(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// Only a stored 1 reads as true; a stored 2 is false even when the default is true.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    public static float GetFloat(string key, float defaultValue = 0) =>
        float.TryParse(Find(key), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    public static void SetFloat(string key, float value) => SetString(key, value.ToString("R", CultureInfo.InvariantCulture));

    public static string? GetString(string key, string? defaultValue = null) => Find(key) ?? defaultValue;

    public static void SetString(string key, string value)
    {
        lock (s_gate)
        {
            var values = Values();
            // An equal value leaves the flag alone, so setting it again causes no write.
            if (values.TryGetValue(key, out var old) && old == value)
                return;
            values[key] = value;
            s_changed = true;
        }
    }

    public static bool HasKey(string key) => Find(key) is not null;

    public static void Delete(string key)
    {
        // Remove is false for an unknown key, and the |= keeps an earlier unsaved change.
        lock (s_gate)
            s_changed |= Values().Remove(key);
    }

    /// <summary>Writes what has changed. The host calls it soon after a change and when the game pauses or ends.</summary>
    public static void Save()
    {
        lock (s_writing)
        {
            byte[] content;
            lock (s_gate)
            {
                if (!s_changed)
                    return;
                // Copied to bytes and marked as saved under one lock, so a change made during the
                // write raises the flag again and goes out with the next save.
                content = JsonSerializer.SerializeToUtf8Bytes(Values(), PreferencesJson.Default.DictionaryStringString);
                s_changed = false;
            }

            Write(content);
        }
    }

    internal static bool HasUnsavedChanges => s_changed;

    /// <summary>Forgets what is in memory, so that the next read comes from the file of the present data folder.</summary>
    internal static void Reload()
    {
        // Unsaved changes are dropped here, not written.
        lock (s_gate)
            (s_values, s_changed, s_warned) = (null, false, false);
    }

    private static void Write(byte[] content)
    {
        try
        {
            PlayerData.Replace(FilePath, content);
            s_warned = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // Save has already lowered the flag; raising it again makes the next save retry with
            // the table as it is then.
            s_changed = true;
            if (!s_warned)
                EngineLog.Warning($"The preferences could not be written: {exception.Message}");
            // One warning for a row of failures; a successful write allows the next.
            s_warned = true;
        }
    }

    private static string? Find(string key)
    {
        lock (s_gate)
            return Values().GetValueOrDefault(key);
    }

    /// <summary>
    /// Callers hold s_gate, so the file is read once and no two tables arise.
    /// </summary>
    private static Dictionary<string, string> Values() => s_values ??= Read();

    private static Dictionary<string, string> Read()
    {
        var path = FilePath;
        try
        {
            if (File.Exists(path))
                return JsonSerializer.Deserialize(File.ReadAllBytes(path), PreferencesJson.Default.DictionaryStringString) ?? [];
        }
        catch (Exception exception) when (exception is JsonException or IOException or UnauthorizedAccessException)
        {
            // The next save would write over what cannot be read now.
            TrySetAside(path);
        }

        // Reached when there is no file or it could not be read; the player starts with no
        // preferences.
        return [];
    }

    private static void TrySetAside(string path)
    {
        try
        {
            PlayerData.SetAside(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The preferences can neither be read nor set aside: {exception.Message}");
        }
    }
}

[JsonSourceGenerationOptions(WriteIndented = true)]
[JsonSerializable(typeof(Dictionary<string, string>))]
internal sealed partial class PreferencesJson : JsonSerializerContext;
