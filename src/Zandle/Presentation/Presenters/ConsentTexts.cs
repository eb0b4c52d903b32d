using Kestrova.Core.Localizations;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The consents' texts, whose links are marked in the language tables.</summary>
internal static class ConsentTexts
{
    /// <summary>Turns a table's marks into those that a label understands.</summary>
    /// <param name="links">The marks at which links begin, and the links' ids.</param>
    public static string Read(StringId text, params ReadOnlySpan<(string Mark, string Link)> links)
    {
        var marked = text.ToText()
            .Replace("<styles>", "<font-weight=\"900\"><color=#3A87FD>", StringComparison.Ordinal)
            .Replace("</styles>", "</color></font-weight>", StringComparison.Ordinal);
        foreach (var (mark, link) in links)
            marked = marked.Replace($"<{mark}>", $"<link=\"{link}\">", StringComparison.Ordinal);
        return marked.Replace("</button>", "</link>", StringComparison.Ordinal);
    }
}
