using System.Globalization;
using System.Text;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>Makes what strangers write fit to be shown to others.</summary>
internal static class PlainText
{
    public const int LongestName = 30;
    public const int LongestCountry = 30;
    public const int LongestAddress = 500;

    private const int EmojiJoiner = 0x200D;

    /// <summary>One bounded line, without marks that nobody sees but that turn the text around.</summary>
    public static string Clean(string? text, int longest)
    {
        var clean = new StringBuilder();
        foreach (var rune in (text ?? "").EnumerateRunes().Where(IsVisible))
        {
            if (clean.Length + rune.Utf16SequenceLength > longest)
                break;
            clean.Append(rune);
        }

        return clean.ToString().Trim();
    }

    private static bool IsVisible(Rune rune) => rune.Value == EmojiJoiner || Rune.GetUnicodeCategory(rune) is not
        (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);
}
