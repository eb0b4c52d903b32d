using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Kestrova.Engine;

/// <summary>The typefaces that come with the engine, and shaped runs of text.</summary>
internal static class Fonts
{
    private const int MaxKeptRuns = 2000;

    private static readonly SKTypeface?[] s_faces = new SKTypeface?[4];
    private static readonly SKShaper?[] s_shapers = new SKShaper?[4];
    private static readonly Dictionary<(FontFace Face, float Size), SKFont> s_fonts = [];
    private static readonly Dictionary<(string Text, FontFace Face, float Size), TextRun> s_runs = [];
    private static readonly Lock s_gate = new();

    public static SKFont Get(FontFace face, float size)
    {
        lock (s_gate)
        {
            if (!s_fonts.TryGetValue((face, size), out var font))
            {
                s_fonts[(face, size)] = font = new SKFont(Typeface(face), size)
                {
                    Subpixel = true,
                    Edging = SKFontEdging.Antialias,
                    Hinting = SKFontHinting.None,
                };
            }

            return font;
        }
    }

    /// <summary>A text ready to be drawn from its baseline's left end. Runs are shared and kept, since screens repeat their words.</summary>
    public static TextRun Shape(string text, FontFace face, float size)
    {
        var font = Get(face, size);
        lock (s_gate)
        {
            if (s_runs.TryGetValue((text, face, size), out var run))
                return run;
            if (s_runs.Count >= MaxKeptRuns)
                s_runs.Clear();
            return s_runs[(text, face, size)] = Shape(text, font, s_shapers[(int)face] ??= new SKShaper(font.Typeface));
        }
    }

    private static TextRun Shape(string text, SKFont font, SKShaper shaper)
    {
        if (text.Length == 0)
            return new(null, 0);
        var shaped = shaper.Shape(text, font);
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun([.. shaped.Codepoints.Select(static glyph => (ushort)glyph)], font, shaped.Points);
        return new(builder.Build(), shaped.Width);
    }

    private static SKTypeface Typeface(FontFace face)
    {
        if (s_faces[(int)face] is { } known)
            return known;
        var name = face == FontFace.Icons ? "Fluent" : $"Roboto-{face}";
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream($"fonts/{name}.ttf")!;
        return s_faces[(int)face] = SKTypeface.FromStream(stream);
    }
}

/// <summary>Shaped glyphs and how wide they are.</summary>
internal sealed record TextRun(SKTextBlob? Glyphs, float Width);
