/*
 * Translates between enumeration values and their stored texts by searching one list of pairs in
 * both directions; the first match wins.
 */
namespace Kestrova.Nimbal.Data.Tournaments;

/// <summary>The texts by which a store knows the values of an enumeration.</summary>
public sealed class EnumTexts<T>(params (T Value, string Text)[] texts) where T : struct, Enum
{
    public string GetText(T value)
    {
        foreach (var (known, text) in texts)
        {
            if (EqualityComparer<T>.Default.Equals(known, value))
                return text;
        }

        throw new NotImplementedException($"{value} is not supported!");
    }

    public T GetValue(string text) => Find(text) ?? throw new NotImplementedException($"'{text}' is not supported for mapping!");

    public T GetValue(string text, T unknown) => Find(text) ?? unknown;

    /// <summary>
    /// Matches exactly, case included. Returns null for no match, because the enumeration's default
    /// could itself be a listed value.
    /// </summary>
    private T? Find(string text)
    {
        foreach (var (value, known) in texts)
        {
            if (known == text)
                return value;
        }

        return null;
    }
}
