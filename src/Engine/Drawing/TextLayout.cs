using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A text broken into lines of shaped, coloured parts at one size.</summary>
internal sealed class TextLayout
{
    private TextLayout(float fontSize, SKFontMetrics metrics, float spacing, bool isIcon)
    {
        FontSize = fontSize;
        (Ascent, Descent) = (-metrics.Ascent, metrics.Descent);
        CapHeight = isIcon ? Ascent - Descent : metrics.CapHeight;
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

    public static TextLayout Create(TextLabel label, float fontSize, float room)
    {
        var font = Fonts.Get(label.Face, fontSize);
        var layout = new TextLayout(fontSize, font.Metrics, label.LineSpacing, label.Face == FontFace.Icons);
        Color? color = null;
        foreach (var paragraph in label.Text.Split('\n'))
            layout.AddParagraph(label, label.RichText ? Spans(paragraph, ref color) : [(paragraph, null)], room);
        layout.Width = layout.Lines.Max(static line => line.Width);
        return layout;
    }

    private void AddParagraph(TextLabel label, List<(string Text, Color? Color)> spans, float room)
    {
        var line = new Line();
        Lines.Add(line);
        foreach (var (text, color) in spans)
        {
            if (float.IsPositiveInfinity(room))
            {
                line.Add(Fonts.Shape(text, label.Face, FontSize), color);
                continue;
            }

            var rest = text;
            while (rest.Length > 0)
            {
                var fitting = FittingLength(label, rest, room - line.Width, mustTake: line.Parts.Count == 0);
                if (fitting > 0)
                    line.Add(Fonts.Shape(rest[..fitting].TrimEnd(' ') is { Length: > 0 } shown && fitting < rest.Length ? shown : rest[..fitting], label.Face, FontSize), color);
                rest = rest[fitting..].TrimStart(' ');
                if (rest.Length > 0)
                    Lines.Add(line = new Line());
            }
        }
    }

    /// <summary>How many characters, up to the end of a word, fit the room.</summary>
    private int FittingLength(TextLabel label, string text, float room, bool mustTake)
    {
        var taken = 0;
        for (var end = NextBreak(text, 0); ; end = NextBreak(text, end + 1))
        {
            if (Fonts.Shape(text[..end], label.Face, FontSize).Width > room + 0.01f)
                return taken == 0 && mustTake ? end : taken;
            taken = end;
            if (end == text.Length)
                return taken;
        }
    }

    private static int NextBreak(string text, int from) =>
        from < text.Length && text.IndexOf(' ', from) is >= 0 and var at ? at : text.Length;

    private static List<(string Text, Color? Color)> Spans(string text, ref Color? color)
    {
        const string open = "<color=";
        const string close = "</color>";
        List<(string, Color?)> spans = [];
        var plain = 0;
        for (var at = 0; at < text.Length; at++)
        {
            var tag = text.AsSpan(at);
            var opens = tag.StartsWith(open, StringComparison.Ordinal) && tag.Contains('>');
            if (!opens && !tag.StartsWith(close, StringComparison.Ordinal))
                continue;
            if (at > plain)
                spans.Add((text[plain..at], color));
            var end = text.IndexOf('>', at);
            color = opens ? Color.Hex(text[(at + open.Length)..end]) : null;
            plain = end + 1;
            at = end;
        }

        if (plain < text.Length || spans.Count == 0)
            spans.Add((text[plain..], color));
        return spans;
    }

    public sealed class Line
    {
        public List<Part> Parts { get; } = [];
        public float Width { get; private set; }

        public void Add(TextRun run, Color? color)
        {
            Parts.Add(new(run, color));
            Width += run.Width;
        }
    }

    public readonly record struct Part(TextRun Run, Color? Color);
}
