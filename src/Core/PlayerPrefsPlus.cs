using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Core;

/// <summary>Keeps 64-bit integers and collections in the preferences, which know only small integers, floats and texts.</summary>
/// <remarks>The encodings are part of the players' data: every item is followed by the divider, and nothing is escaped.</remarks>
public static class PlayerPrefsPlus
{
    public const char Divider = '|';

    public static long GetLong(string key, long defaultValue) => ParseLong(Preferences.GetString(key, Text(defaultValue))!);

    public static void SetLong(string key, long value) => Preferences.SetString(key, Text(value));

    public static string ConvertArrayIntoString<T>(IEnumerable<T>? collection) =>
        string.Concat((collection ?? []).Where(item => item is not null).Select(item => Text(item!) + Divider));

    /// <summary>Stores the collection; null deletes the key.</summary>
    public static void SetArray<T>(string key, IEnumerable<T>? collection)
    {
        if (collection is null)
        {
            Preferences.Delete(key);
            return;
        }

        Preferences.SetString(key, ConvertArrayIntoString(collection));
    }

    public static void SetLongArray(string key, IEnumerable<long>? collection) => SetArray(key, collection);

    public static void SetIntArray(string key, IEnumerable<int>? collection) => SetArray(key, collection);

    public static void Append(string key, object data) => Preferences.SetString(key, Preferences.GetString(key, "") + Text(data) + Divider);

    public static void AppendLong(string key, long data) => Append(key, data);

    public static void AppendInt(string key, int data) => Append(key, data);

    /// <summary>The stored texts; null when there are none.</summary>
    public static List<string>? GetStringList(string key) =>
        Preferences.GetString(key) is { Length: > 0 } text ? [.. text.Split(Divider, StringSplitOptions.RemoveEmptyEntries)] : null;

    public static HashSet<string>? GetStringSet(string key) => GetStringList(key)?.ToHashSet();

    /// <summary>The stored numbers; null when there are none. What is no number reads as 0.</summary>
    public static List<long>? GetLongList(string key) => GetStringList(key)?.ConvertAll(ParseLong);

    public static HashSet<long>? GetLongSet(string key) => GetLongList(key)?.ToHashSet();

    /// <summary>The stored numbers; null when there are none. What is no number reads as 0.</summary>
    public static List<int>? GetIntList(string key) => GetStringList(key)?.ConvertAll(ParseInt);

    public static HashSet<int>? GetIntSet(string key) => GetIntList(key)?.ToHashSet();

    private static string Text(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    private static long ParseLong(string text) =>
        long.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;

    private static int ParseInt(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;
}
