/*
 * Paints a rectangle in one of four ways, and Paint picks the first that fits. A crisp panel is a
 * bare fill on whole pixels; a large plain gradient goes through a kept ground; a still panel is
 * drawn from a kept picture; anything else is painted afresh as shadow, surface and border, in
 * that order. Setters that alter the look call Change, which drops the still picture and asks for
 * a redraw. The paints are shared by all panels, so each step sets what it relies on before
 * drawing.
 */
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A plain rectangle with round corners, a border and a soft shadow: cards, buttons, bars and backgrounds.</summary>
public sealed class Panel : Graphic
{
    /// <summary>
    /// Both limits count canvas pixels and are themselves allowed: 400 by 250 just qualifies for
    /// the ground, 300 by 300 does not.
    /// </summary>
    private const int LeastGroundPixels = 100_000;
    private const int MostGroundPixels = 16_000_000;

    private static readonly SKPaint s_paint = new() { IsAntialias = true };
    private static readonly SKPaint s_shadowPaint = new() { IsAntialias = true };
    private static readonly SKPaint s_linePaint = new();
    /// <summary>
    /// Filters by blur size, shared by all panels; a panel that is destroyed must not dispose them.
    /// </summary>
    private static readonly Dictionary<float, SKMaskFilter> s_blurs = [];

    private static readonly SKPaint s_stillPaint = new();

    private GradientGround? _ground;
    /// <summary>
    /// Disposed whenever the look changes but not set to null, so the same object is drawn with
    /// again and has to bear that.
    /// </summary>
    private StillPicture? _still;

    /// <summary>Radius of the corners; anything beyond half the height makes a capsule or a circle.</summary>
    public float CornerRadius
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>Puts a plain panel's edges on whole pixels, at least one apart: a thin line stays sharp at every size of the window.</summary>
    public bool Crisp
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>
    /// Keeps its look as pixels, for a large panel with round corners that seldom moves: its gradient and shadow would take
    /// longer than everything on it.
    /// </summary>
    public bool IsStill { get; set; }

    /// <summary>Draws the border alone, with its shadow outside: a frame around something else.</summary>
    public bool Hollow
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>
    /// The border lies wholly inside the bounds; zero or less draws none.
    /// </summary>
    public float BorderWidth
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>
    /// Its alpha is multiplied by that of the panel's own colour, so the border fades along with
    /// the surface.
    /// </summary>
    public Color BorderColor
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>
    /// Null draws none. A Shadow cannot be altered once made, so a new look has to come through
    /// this setter, which drops the kept picture.
    /// </summary>
    public Shadow? Shadow
    {
        get;
        set
        {
            field = value;
            Change();
        }
    }

    /// <summary>
    /// The blur's sigma is half of Blur, so 1.5 times Blur is three sigma, where a Gaussian has all
    /// but ended. A blur of 12 with an offset of 4 gives 22. PaintStill enlarges its picture by
    /// this too, or the shadow would be cut off.
    /// </summary>
    internal override float Overhang => Shadow is { } shadow ? shadow.Blur * 1.5f + Math.Abs(shadow.OffsetY) : 0;

    internal override void OnColorChanged() => _still?.Dispose();

    internal override void Repaint()
    {
        base.Repaint();
        _ground?.Dispose();
    }

    internal override void Paint(SKCanvas canvas, in SKRect bounds, float opacity, float pixelScale)
    {
        // Only the colour counts here: gradient, corners, border and shadow are not drawn on a
        // crisp panel.
        if (Crisp)
        {
            PaintCrisp(canvas, bounds, opacity);
            return;
        }

        if (Gradient is not null && IsPlain && TryPaintGround(canvas, bounds, opacity))
            return;
        if (IsStill)
            PaintStill(canvas, bounds, opacity);
        else
            PaintShape(canvas, bounds, opacity);
    }

    /// <summary>
    /// The bounds come by value because a lambda cannot capture an in parameter. The shape is
    /// painted at full opacity and the fade is left to the paint, so the picture does not depend on
    /// it.
    /// </summary>
    private void PaintStill(SKCanvas canvas, SKRect bounds, float opacity)
    {
        s_stillPaint.Color = Color.White.ToArgb(opacity);
        (_still ??= new()).Draw(canvas, SKRect.Inflate(bounds, Overhang, Overhang), s_stillPaint, still => PaintShape(still, bounds, 1));
    }

    private void PaintShape(SKCanvas canvas, in SKRect bounds, float opacity)
    {
        // Under a border the surface ends at the border's middle, or its colour would shine through at the edge.
        var half = BorderWidth / 2;
        // A radius of 999 on a panel of 200 by 40 becomes 20, which makes a capsule.
        var radius = Math.Min(CornerRadius, Math.Min(bounds.Width, bounds.Height) / 2);
        var inner = SKRect.Inflate(bounds, -half, -half);
        var innerRadius = Math.Max(0, radius - half);
        if (Shadow is not null)
            PaintShadow(canvas, bounds, radius, inner, innerRadius, opacity);
        if (!Hollow)
            PaintSurface(canvas, bounds, inner, innerRadius, opacity);
        if (BorderWidth <= 0)
            return;
        // PaintSurface may have left a gradient in the shared paint, which would override the
        // border's colour.
        s_paint.Shader = null;
        s_paint.IsStroke = true;
        s_paint.StrokeWidth = BorderWidth;
        s_paint.Color = BorderColor.ToArgb(opacity * Color.A);
        canvas.DrawRoundRect(inner, innerRadius, innerRadius, s_paint);
    }

    private void PaintShadow(SKCanvas canvas, in SKRect bounds, float radius, in SKRect inner, float innerRadius, float opacity)
    {
        s_shadowPaint.MaskFilter = Blur(Shadow!.Blur);
        s_shadowPaint.Color = Shadow.Color.ToArgb(opacity * Color.A);
        if (Hollow)
        {
            using var framed = new SKRoundRect(inner, innerRadius);
            canvas.Save();
            // Keeps the shadow out of the frame's inside; the clip runs along the border's middle,
            // so the border covers its edge.
            canvas.ClipRoundRect(framed, SKClipOperation.Difference, antialias: true);
        }

        var dropped = SKRect.Create(bounds.Left, bounds.Top + Shadow.OffsetY, bounds.Width, bounds.Height);
        canvas.DrawRoundRect(dropped, radius, radius, s_shadowPaint);
        if (Hollow)
            canvas.Restore();
    }

    private void PaintSurface(SKCanvas canvas, in SKRect bounds, in SKRect inner, float radius, float opacity)
    {
        Apply(s_paint, bounds, opacity);
        s_paint.IsStroke = false;
        if (radius > 0)
            canvas.DrawRoundRect(inner, radius, radius, s_paint);
        else
            canvas.DrawRect(inner, s_paint);
    }

    private bool IsPlain => CornerRadius <= 0 && BorderWidth <= 0 && Shadow is null;

    /// <summary>Any change of its look ends what was kept.</summary>
    private void Change()
    {
        _still?.Dispose();
        Redraw();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        _ground?.Dispose();
        _still?.Dispose();
    }

    /// <summary>
    /// False means that nothing was drawn and the matrix is untouched, so Paint can go on to the
    /// other ways.
    /// </summary>
    private bool TryPaintGround(SKCanvas canvas, in SKRect bounds, float opacity)
    {
        var matrix = canvas.TotalMatrix;
        if (matrix.SkewX != 0 || matrix.SkewY != 0)
            return false;
        var pixels = SKRectI.Round(matrix.MapRect(bounds));
        // The product is taken as long, since a huge scale could overflow an int and slip under
        // the limit.
        if ((long)pixels.Width * pixels.Height is < LeastGroundPixels or > MostGroundPixels)
            return false;
        canvas.ResetMatrix();
        (_ground ??= new()).Draw(canvas, Gradient!, pixels, opacity * Color.A);
        canvas.SetMatrix(matrix);
        return true;
    }

    private void PaintCrisp(SKCanvas canvas, in SKRect bounds, float opacity)
    {
        var matrix = canvas.TotalMatrix;
        var pixels = matrix.MapRect(bounds);
        var (left, top) = (MathF.Round(pixels.Left), MathF.Round(pixels.Top));
        var (width, height) = (Math.Max(1, MathF.Round(pixels.Width)), Math.Max(1, MathF.Round(pixels.Height)));
        s_linePaint.Color = Color.ToArgb(opacity);
        canvas.ResetMatrix();
        canvas.DrawRect(left, top, width, height, s_linePaint);
        canvas.SetMatrix(matrix);
    }

    private static SKMaskFilter Blur(float size)
    {
        // A blur of 12 gives a sigma of 6; the floor of 0.1 keeps the sigma positive for a blur of
        // 0.
        if (!s_blurs.TryGetValue(size, out var filter))
            s_blurs[size] = filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Max(size / 2, 0.1f));
        return filter;
    }
}
