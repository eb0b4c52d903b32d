using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Kestrova.Engine;

/// <summary>A typeface at one size, with the texts that were shaped in it: screens repeat their words.</summary>
internal sealed class SizedFont(SKShaper shaper, float size)
{
    private const int MaxKeptRuns = 1000;

    /// <summary>From here on one sees where the strokes of a letter overlap: the edge is darker there.</summary>
    private const float BigSize = 100;

    private readonly Dictionary<string, TextRun> _runs = [];

    public SKFont Font { get; } = new(shaper.Typeface, size)
    {
        Subpixel = true,
        Edging = SKFontEdging.Antialias,
        Hinting = SKFontHinting.None,
    };

    /// <summary>A text ready to be drawn from its baseline's left end.</summary>
    public TextRun Shape(string text)
    {
        // The shaper serves every size of its typeface.
        lock (shaper)
        {
            if (_runs.TryGetValue(text, out var known))
                return known;
            if (_runs.Count >= MaxKeptRuns)
                _runs.Clear();
            return _runs[text] = Create(text);
        }
    }

    private TextRun Create(string text)
    {
        if (text.Length == 0)
            return new(null, null, 0);
        var shaped = shaper.Shape(text, Font);
        var glyphs = new ushort[shaped.Codepoints.Length];
        for (var i = 0; i < glyphs.Length; i++)
            glyphs[i] = (ushort)shaped.Codepoints[i];
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(glyphs, Font, shaped.Points);
        return new(builder.Build(), size < BigSize ? null : Outline(glyphs, shaped.Points), shaped.Width);
    }

    /// <summary>The letters as one shape without overlaps.</summary>
    private SKPath Outline(ushort[] glyphs, SKPoint[] places)
    {
        using var letters = new SKPathBuilder();
        for (var i = 0; i < glyphs.Length; i++)
        {
            using var letter = Font.GetGlyphPath(glyphs[i]);
            if (letter is not null)
                letters.AddPath(letter, places[i].X, places[i].Y);
        }

        using var overlapping = letters.Detach();
        return overlapping.Simplify();
    }
}

/// <summary>Shaped glyphs, for big ones also their outline, and how wide they are.</summary>
internal sealed record TextRun(SKTextBlob? Glyphs, SKPath? Outline, float Width);
