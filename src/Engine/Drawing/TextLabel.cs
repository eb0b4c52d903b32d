/*
 * Lays out a text for its rectangle and paints it line by line. Property setters go through
 * Change, which drops the cached layout. Paint, LinkAt, Fits and DrawnFontSize then ask
 * CurrentLayout, which has Fit choose size and cut, and Even balance the lines, and keeps the
 * result until the text or the rectangle's size changes. PreferredSize has a cache of its own,
 * since it measures at the full FontSize.
 */
using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Kestrova.Engine;

public enum HorizontalAlign
{
    Left,
    Center,
    Right,
}

public enum VerticalAlign
{
    Top,
    Middle,
    Bottom,
}

/// <summary>
/// A text in its rectangle: aligned, wrapped at words, shrunk to fit when asked, outlined when asked.
/// With rich text on, parts of it may stand between &lt;color=#RRGGBBAA&gt; (or just &lt;#RRGGBBAA&gt;), &lt;b&gt;, &lt;font-weight=N&gt; or &lt;link=ID&gt; and their ends.
/// </summary>
public class TextLabel : Graphic, ILayoutSize
{
    /// <summary>
    /// Shared by all labels, so each draw must set shader, stroke and colour itself, and labels
    /// must be painted one at a time.
    /// </summary>
    private static readonly SKPaint s_paint = new() { IsAntialias = true };

    /// <summary>
    /// Two fills, because each remembers one sprite and rectangle; a single one would rebuild its
    /// shader at every switch between outline and face.
    /// </summary>
    private readonly TextureFill _faceFill = new();
    private readonly TextureFill _outlineFill = new();
    private TextLayout? _layout;
    /// <summary>
    /// The rectangle's size for which _layout was made; CurrentLayout starts over when it differs.
    /// </summary>
    private float _laidOutWidth;
    private float _laidOutHeight;
    private (float Room, Vector2 Size)? _measured;

    public TextLabel() => CatchesPointer = false;

    /// <summary>
    /// Null becomes an empty text, so the layout and Paint need no check for it.
    /// </summary>
    public string Text { get; set => Change(ref field, value ?? ""); } = "";

    public FontFace Face { get; set => Change(ref field, value); } = FontFace.Regular;

    public float FontSize { get; set => Change(ref field, value); } = 40;

    /// <summary>The smallest size to which a text that does not fit is shrunk; 0 never shrinks it.</summary>
    public float MinFontSize { get; set => Change(ref field, value); }

    public HorizontalAlign Align { get; set => Change(ref field, value); } = HorizontalAlign.Center;

    public VerticalAlign VerticalAlign { get; set => Change(ref field, value); } = VerticalAlign.Middle;

    /// <summary>Breaks lines at spaces when the text is wider than the rectangle.</summary>
    public bool Wrap { get; set => Change(ref field, value); }

    /// <summary>Ends a text that is too long even at the smallest size with dots, rather than let it run on.</summary>
    public bool CutsOff { get; set => Change(ref field, value); }

    public float LineSpacing { get; set => Change(ref field, value); } = 1.25f;

    public bool RichText { get; set => Change(ref field, value); }

    public float OutlineWidth { get; set => Change(ref field, value); }

    public Color OutlineColor { get; set => Change(ref field, value); } = Color.Black;

    /// <summary>Fills the letters with a picture instead of their colour.</summary>
    public Sprite? Texture { get; set => Change(ref field, value); }

    public Sprite? OutlineTexture { get; set => Change(ref field, value); }

    public Vector2 MinSize => Vector2.Zero;

    /// <summary>On one line, or at the present width when it wraps.</summary>
    public Vector2 PreferredSize
    {
        get
        {
            // A width of 0 counts as unlimited; otherwise every word would get a line of its own
            // and the height would be far too large.
            var room = Wrap && Transform.Size.X > 0 ? Transform.Size.X : float.PositiveInfinity;
            if (_measured is { } known && known.Room == room)
                return known.Size;
            var layout = TextLayout.Create(this, FontSize, room);
            // Rounded up so that a rectangle of just this size holds the text: a width of 120.3
            // asks for 121.
            Vector2 size = new(MathF.Ceiling(layout.Width), MathF.Ceiling(layout.Height));
            _measured = (room, size);
            return size;
        }
    }

    /// <summary>The size it is drawn at, after shrinking to fit.</summary>
    public float DrawnFontSize => CurrentLayout().FontSize;

    /// <summary>Whether the whole text fits its rectangle as it is drawn.</summary>
    public bool Fits
    {
        get
        {
            var layout = CurrentLayout();
            // Half a unit is forgiven for rounding. The height counts only for a label that wraps.
            return layout.Width <= Transform.Size.X + 0.5f && (!Wrap || layout.Height <= Transform.Size.Y + 0.5f);
        }
    }

    internal override float Overhang => FontSize + OutlineWidth;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _faceFill.Release();
        _outlineFill.Release();
    }

    /// <summary>The id of the link at a point of the world, or none.</summary>
    public string? LinkAt(Vector2 world)
    {
        var (point, rect) = (Transform.ToLocal(world), Transform.Rect);
        var layout = CurrentLayout();
        // The world's y points up and the canvas's down, so the rectangle is flipped: YMin -10 and
        // YMax 30 become bottom 10 and top -30. FirstBaseline and LineStart then give the same
        // places as in Paint.
        var bounds = new SKRect(rect.XMin, -rect.YMax, rect.XMax, -rect.YMin);
        var top = FirstBaseline(layout, bounds) - layout.Ascent;
        // With top -50 and a line height of 50, a point at y -10 gives 60 / 50 = 1.2, so row 1.
        // Floor matters above the text, where a plain cast would turn -0.4 into row 0.
        var row = (int)MathF.Floor((-point.Y - top) / layout.LineHeight);
        if (row < 0 || row >= layout.Lines.Count)
            return null;
        var x = LineStart(layout.Lines[row], bounds);
        foreach (var part in layout.Lines[row].Parts)
        {
            // The right edge belongs to the next part, so two neighbours never both match. A part
            // outside any link gives null.
            if (point.X >= x && point.X < x + part.Run.Width)
                return part.Style.Link;
            x += part.Run.Width;
        }

        return null;
    }

    internal override void Paint(SKCanvas canvas, in SKRect bounds, float opacity, float pixelScale)
    {
        if (Text.Length == 0)
            return;
        var layout = CurrentLayout();
        var baseline = FirstBaseline(layout, bounds);
        foreach (var line in layout.Lines)
        {
            PaintLine(canvas, bounds, line, LineStart(line, bounds), baseline, opacity);
            baseline += layout.LineHeight;
        }
    }

    /// <summary>
    /// Middle centres the block from the top of the first line's capitals to the last baseline.
    /// With capitals of 28, a line height of 50 and three lines, the first baseline lies (28 - 100)
    /// / 2 = -36 from the middle, so the block reaches from -64 to 64.
    /// </summary>
    private float FirstBaseline(TextLayout layout, in SKRect bounds) => VerticalAlign switch
    {
        VerticalAlign.Top => bounds.Top + layout.Ascent,
        VerticalAlign.Bottom => bounds.Bottom - layout.Descent - layout.LineHeight * (layout.Lines.Count - 1),
        _ => bounds.MidY + (layout.CapHeight - layout.LineHeight * (layout.Lines.Count - 1)) / 2,
    };

    /// <summary>
    /// A line wider than the rectangle is not held back: it sticks out on the right, on the left,
    /// or evenly on both sides when centred.
    /// </summary>
    private float LineStart(TextLayout.Line line, in SKRect bounds) => Align switch
    {
        HorizontalAlign.Left => bounds.Left,
        HorizontalAlign.Right => bounds.Right - line.Width,
        _ => bounds.MidX - line.Width / 2,
    };

    private void PaintLine(SKCanvas canvas, in SKRect bounds, TextLayout.Line line, float x, float baseline, float opacity)
    {
        foreach (var part in line.Parts)
        {
            // A run without glyphs draws nothing, but still moves x on below.
            if (part.Run.Glyphs is { } glyphs)
            {
                // The outline comes first, so that the face covers its inner half. A stroke lies
                // half on either side of the contour, hence the doubling: a width of 3 strokes 6,
                // of which 3 show outside.
                if (OutlineWidth > 0)
                {
                    (s_paint.Shader, s_paint.IsStroke, s_paint.StrokeWidth) = (_outlineFill.Over(OutlineTexture, bounds), true, OutlineWidth * 2);
                    s_paint.StrokeJoin = SKStrokeJoin.Round;
                    s_paint.Color = OutlineColor.ToArgb(opacity * Color.A);
                    canvas.DrawText(glyphs, x, baseline, s_paint);
                    // The face drawn next must be filled, and so must whatever the next label
                    // draws with this paint.
                    s_paint.IsStroke = false;
                }

                // Later steps override earlier ones: what Apply sets, then the texture, then the
                // colour from a mark, which also takes the texture away.
                Apply(s_paint, bounds, opacity);
                if (Texture is not null)
                    s_paint.Shader = _faceFill.Over(Texture, bounds);
                if (part.Style.Color is { } color)
                    (s_paint.Shader, s_paint.Color) = (null, color.ToArgb(opacity));
                // The path starts at the origin, so the canvas is moved to the part and back. That
                // would move a shader along with it, so textured text is drawn as glyphs at x
                // instead, and the texture stays fixed to the rectangle.
                if (part.Run.Outline is { } outline && s_paint.Shader is null)
                {
                    canvas.Translate(x, baseline);
                    canvas.DrawPath(outline, s_paint);
                    canvas.Translate(-x, -baseline);
                }
                else
                {
                    canvas.DrawText(glyphs, x, baseline, s_paint);
                }
            }

            x += part.Run.Width;
        }
    }

    private TextLayout CurrentLayout()
    {
        var size = Transform.Size;
        if (_layout is not null && (_laidOutWidth, _laidOutHeight) == (size.X, size.Y))
            return _layout;
        (_laidOutWidth, _laidOutHeight) = (size.X, size.Y);
        return _layout = Even(Fit(size));
    }

    /// <summary>Breaks lines at about one length, rather than leave a last word alone.</summary>
    private TextLayout Even(TextLayout layout)
    {
        // Cut-off text is left alone, because the layouts tried below are made from the full text
        // and would lose the dots.
        if (!Wrap || CutsOff || layout.Lines.Count < 2)
            return layout;
        // Halves the range between half the width and the full width to find a narrow room with
        // the same number of lines. At width 400 and size 40 the range shrinks from 200 to 12.5 in
        // four tries.
        for (var (least, most) = (layout.Width / 2, layout.Width); most - least > layout.FontSize / 2;)
        {
            var room = (least + most) / 2;
            var narrower = TextLayout.Create(this, layout.FontSize, room);
            // The width is tested too, since a word longer than the room is placed nevertheless
            // and sticks out.
            if (narrower.Lines.Count == layout.Lines.Count && narrower.Width <= room + 0.01f)
                (layout, most) = (narrower, room);
            else
                least = room;
        }

        return layout;
    }

    private TextLayout Fit(Vector2 room)
    {
        var layout = TextLayout.Create(this, FontSize, Wrap ? room.X : float.PositiveInfinity);
        // Without a smallest size, or before the rectangle has a width, the text keeps its full
        // size and is not cut off either.
        if (MinFontSize <= 0 || room.X <= 0)
            return layout;
        if (!Wrap)
        {
            if (layout.Width <= room.X)
                return layout;
            // The width of one line grows about evenly with the size, so one step is enough. Size
            // 40 at width 410 in a room of 300 gives 29.27, rounded down to the half: 29.
            layout = TextLayout.Create(this, Math.Max(MinFontSize, MathF.Floor(FontSize * room.X / layout.Width * 2) / 2), float.PositiveInfinity);
            return CutOff(layout, room);
        }

        for (var size = FontSize; (layout.Width > room.X || layout.Height > room.Y) && size > MinFontSize;)
        {
            // Wrapped text breaks elsewhere at each size, so sizes are tried in turn, 4 % of the
            // full size but at least 1 apart: from 40 to 38.4, 36.8 and so on, ending exactly at
            // MinFontSize.
            size = Math.Max(MinFontSize, size - Math.Max(1, FontSize * 0.04f));
            layout = TextLayout.Create(this, size, room.X);
        }

        return CutOff(layout, room);
    }

    /// <summary>The longest beginning that leaves room for the dots, unless the whole text fits or may run on.</summary>
    private TextLayout CutOff(TextLayout layout, Vector2 room)
    {
        if (!CutsOff || IsIn(layout))
            return layout;

        // The start of each visible character, so that a cut never parts an accent from its letter
        // or splits a surrogate pair. The first n characters end where number n starts.
        var ends = StringInfo.ParseCombiningCharacters(Text);
        var (shown, tooMany) = (0, ends.Length);
        // The whole text is known not to fit, so tooMany starts there and is never tried. What
        // remains in shown is the longest beginning found to fit, or 0, which leaves the dots
        // alone.
        while (tooMany - shown > 1)
        {
            var count = (shown + tooMany) / 2;
            if (IsIn(Beginning(count)))
                shown = count;
            else
                tooMany = count;
        }

        return Beginning(shown);

        bool IsIn(TextLayout part) => part.Width <= room.X + 0.5f && (!Wrap || part.Height <= room.Y + 0.5f);

        TextLayout Beginning(int count) =>
            TextLayout.Create(this, layout.FontSize, Wrap ? room.X : float.PositiveInfinity, $"{Text[..ends[count]].TrimEnd()}…");
    }

    private void Change<T>(ref T field, T value)
    {
        // An equal value keeps both caches, so setting a property again and again costs no new
        // layout.
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        (_layout, _measured) = (null, null);
        Changed(layout: true);
    }
}
