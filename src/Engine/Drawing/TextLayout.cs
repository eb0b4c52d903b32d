/*
 * Breaks a label's text into lines and measures them, leaving their placement to the label. Create
 * splits the text at line ends, Spans cuts each paragraph at its marks, and AddParagraph fills
 * lines with shaped runs, asking FittingLength how much each line still holds. The total width is
 * taken once all lines are complete.
 */
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A text broken into lines of shaped, coloured parts at one size.</summary>
internal sealed class TextLayout
{
    /// <summary>
    /// A font-weight mark knows two faces: from this weight on the bold one, below it the label's
    /// own.
    /// </summary>
    private const int BoldWeight = 600;

    private TextLayout(float fontSize, SKFontMetrics metrics, float spacing)
    {
        // Skia counts the ascent as negative above the baseline; here it is a positive distance.
        // The line height follows from the font size and not from the metrics: 40 at a spacing of
        // 1.25 gives 50.
        FontSize = fontSize;
        (Ascent, Descent, CapHeight) = (-metrics.Ascent, metrics.Descent, metrics.CapHeight);
        LineHeight = fontSize * spacing;
    }

    public float FontSize { get; }
    public float Ascent { get; }
    public float Descent { get; }
    public float CapHeight { get; }
    public float LineHeight { get; }
    public float Width { get; private set; }
    public float Height => LineHeight * Lines.Count;
    public List<Line> Lines { get; } = [];

    /// <param name="text">Stands for the label's own.</param>
    public static TextLayout Create(TextLabel label, float fontSize, float room, string? text = null)
    {
        var layout = new TextLayout(fontSize, Fonts.Get(label.Face, fontSize).Font.Metrics, label.LineSpacing);
        // Handed by reference from paragraph to paragraph, so a mark left open at a line end goes
        // on in the next line.
        var style = new Style(label.Face);
        foreach (var paragraph in (text ?? label.Text).Split('\n'))
            layout.AddParagraph(label.RichText ? Spans(paragraph, label.Face, ref style) : [(paragraph, style)], room);
        foreach (var line in layout.Lines)
            layout.Width = Math.Max(layout.Width, line.Width);
        return layout;
    }

    private void AddParagraph(List<(string Text, Style Style)> spans, float room)
    {
        var line = new Line();
        Lines.Add(line);
        // The line is carried over from span to span, so a coloured word continues the line it
        // stands in.
        foreach (var (text, style) in spans)
        {
            if (float.IsPositiveInfinity(room))
            {
                line.Add(Shape(text, style.Face), style);
                continue;
            }

            var rest = text;
            while (rest.Length > 0)
            {
                // An empty line must take at least one word, even one wider than the room;
                // otherwise the loop would start new lines for ever. A line already begun may take
                // nothing, and the word moves to the next.
                var fitting = FittingLength(style.Face, rest, room - line.Width, mustTake: line.Parts.Count == 0);
                var taken = rest[..fitting];
                // Spaces before a break are dropped, so they do not push centred or right-aligned
                // lines aside. They stay when the span ends here, as the next span may follow on
                // the same line.
                if (fitting > 0)
                    line.Add(Shape(fitting < rest.Length && taken.TrimEnd(' ') is { Length: > 0 } shown ? shown : taken, style.Face), style);
                rest = rest[fitting..].TrimStart(' ');
                if (rest.Length > 0)
                    Lines.Add(line = new Line());
            }
        }
    }

    /// <summary>How many characters, up to the end of a word, fit the room.</summary>
    private int FittingLength(FontFace face, string text, float room, bool mustTake)
    {
        var taken = 0;
        // Measures ever longer beginnings as a whole. In "one two six" the candidates are 3, 7 and
        // 11 characters; if 7 fits and 11 does not, the answer is 7. Starting at end + 1 steps
        // over the space just found.
        for (var end = NextBreak(text, 0); ; end = NextBreak(text, end + 1))
        {
            if (Shape(text[..end], face).Width > room + 0.01f)
                return taken == 0 && mustTake ? end : taken;
            taken = end;
            if (end == text.Length)
                return taken;
        }
    }

    private TextRun Shape(string text, FontFace face) => Fonts.Get(face, FontSize).Shape(text);

    private static int NextBreak(string text, int from) =>
        from < text.Length && text.IndexOf(' ', from) is >= 0 and var at ? at : text.Length;

    /// <summary>Cuts the text at its marks; a mark that is not known stays in the text.</summary>
    private static List<(string Text, Style Style)> Spans(string text, FontFace plainFace, ref Style style)
    {
        List<(string, Style)> spans = [];
        var plain = 0;
        for (var at = text.IndexOf('<'); at >= 0; at = text.IndexOf('<', at + 1))
        {
            var end = text.IndexOf('>', at);
            // The search goes on right behind the rejected bracket. In "a < b <b>c" the first one
            // yields the unknown mark " b <b" and stays text; the second then yields "b".
            if (end < 0 || Marked(text[(at + 1)..end], plainFace, style) is not { } next)
                continue;
            // Text before the mark still has the old style; only then does the new one take over.
            if (at > plain)
                spans.Add((text[plain..at], style));
            (style, plain, at) = (next, end + 1, end);
        }

        if (plain < text.Length || spans.Count == 0)
            spans.Add((text[plain..], style));
        return spans;
    }

    /// <summary>
    /// An end mark returns to the label's own look, not to that of an enclosing mark, so marks of
    /// one kind do not nest. Null means the mark is unknown.
    /// </summary>
    private static Style? Marked(string mark, FontFace plainFace, Style style) => mark switch
    {
        "b" => style with { Face = FontFace.Bold },
        "/b" or "/font-weight" => style with { Face = plainFace },
        "/color" => style with { Color = null },
        "/link" => style with { Link = null },
        ['#', ..] => style with { Color = Color.Hex(mark) },
        _ when mark.StartsWith("color=", StringComparison.Ordinal) => style with { Color = Color.Hex(mark["color=".Length..]) },
        _ when mark.StartsWith("font-weight=", StringComparison.Ordinal) =>
            style with { Face = int.TryParse(mark["font-weight=".Length..].Trim('"'), out var weight) && weight >= BoldWeight ? FontFace.Bold : plainFace },
        _ when mark.StartsWith("link=", StringComparison.Ordinal) => style with { Link = mark["link=".Length..].Trim('"') },
        _ => null,
    };

    public sealed class Line
    {
        public List<Part> Parts { get; } = [];
        public float Width { get; private set; }

        public void Add(TextRun run, Style style)
        {
            Parts.Add(new(run, style));
            Width += run.Width;
        }
    }

    /// <summary>
    /// A null colour leaves the part to the label's own colour or texture.
    /// </summary>
    public readonly record struct Style(FontFace Face, Color? Color = null, string? Link = null);

    public readonly record struct Part(TextRun Run, Style Style);
}
