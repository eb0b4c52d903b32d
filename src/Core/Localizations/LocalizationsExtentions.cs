using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Core.Localizations;

/// <summary>Texts, numbers and dates as the active language writes them.</summary>
public static class LocalizationsExtentions
{
    private const string FallbackDateFormat = "dd.MM.yyyy";
    private const int DigitsInGroup = 3;

    /// <summary>Fills a text that has been looked up with values.</summary>
    public delegate string StringAction(string text);

    /// <summary>The text in the active language; empty when the language lacks it.</summary>
    public static string ToText(this StringId id) => LocalizationSystem.Instance.GetString(id) ?? "";

    /// <summary>The text with the number in the place that it keeps for one.</summary>
    public static string ToText(this StringId id, int number) => id.ToText().Replace("[n]", number.ToReadableNumber(), StringComparison.Ordinal);

    public static string ToReadableNumber(this int value) => ToReadableNumber((long)value);

    public static string ToReadableNumber(this long value)
    {
        var text = value.ToString(CultureInfo.InvariantCulture);
        return value < 0 ? "-" + text[1..].InsertDots(DigitsInGroup) : text.InsertDots(DigitsInGroup);
    }

    /// <summary>What follows the point is cut off.</summary>
    public static string ToReadableNumber(this float value) => ToReadableNumber((int)value);

    /// <summary>With its fraction, as in 1.7 or 1,7.</summary>
    public static string ToReadableFraction(this float value) =>
        value.ToString(CultureInfo.InvariantCulture).Replace(".", LocalizationSystem.Instance.ActiveLocalization.DecimalSplit, StringComparison.Ordinal);

    /// <summary>Puts the thousands separator between groups of <paramref name="step"/> characters, counted from the end.</summary>
    public static string InsertDots(this string text, int step)
    {
        var separator = LocalizationSystem.Instance.ActiveLocalization.ThousandsSplit;
        for (var position = text.Length - step; position > 0; position -= step)
            text = text.Insert(position, separator);
        return text;
    }

    public static string ToLocalizedFormat(this DateTime dateTime)
    {
        var format = LocalizationSystem.Instance.ActiveLocalization.DateTimeFormat;
        return dateTime.ToString(string.IsNullOrEmpty(format) ? FallbackDateFormat : format, CultureInfo.InvariantCulture);
    }

    public static void SetLocalizedText(this TextLabel label, StringId id, StringAction? formatAction = null)
    {
        var text = id.ToText();
        label.Text = formatAction is null ? text : formatAction(text);
    }
}
