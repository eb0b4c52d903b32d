/*
 * Draws a sprite, or a plain or gradient rectangle when there is none. Paint first settles the
 * area and the clip for a partial fill, then PaintSprite chooses between nine slices, a repeated
 * row and one stretched picture. All images share one static paint, so each path has to set the
 * shader, colour and filter that it relies on. The tint filter belongs to the single image and
 * lives until its colour changes or it is destroyed.
 */
using System.Numerics;
using SkiaSharp;

namespace Kestrova.Engine;

public enum ImageType
{
    Simple,
    Sliced,
    Filled,

    /// <summary>As high as its room, and again beside itself until the room is full.</summary>
    Repeated,
}

public enum FillMethod
{
    Horizontal,
    Vertical,
    Radial,
}

/// <summary>Shows a sprite: whole, sliced so that its border keeps its shape, filled along an axis or a ring, or repeated sideways.</summary>
public class Image : Graphic, ILayoutSize
{
    private static readonly SKPaint s_paint = new() { IsAntialias = true };
    private static readonly SKSamplingOptions s_sampling = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>Smaller copies of a large picture cost more than drawing it, and are made again and again.</summary>
    private static readonly SKSamplingOptions s_exactSampling = new(SKFilterMode.Linear);

    /// <summary>
    /// Built by PaintSprite when a colour other than white is first drawn, and dropped by
    /// OnColorChanged, so it cannot outlive the colour that it was made from.
    /// </summary>
    private SKColorFilter? _tint;

    public Sprite? Sprite
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            // The preferred size comes from the sprite, so the layout has to be worked out again,
            // not just the picture.
            Changed(layout: true);
        }
    }

    public ImageType Type { get; set { field = value; Redraw(); } }

    public FillMethod FillMethod { get; set { field = value; Redraw(); } } = FillMethod.Radial;

    /// <summary>How much of a filled image shows, 0 to 1.</summary>
    public float FillAmount { get; set { field = Math.Clamp(value, 0, 1); Redraw(); } } = 1;

    /// <summary>Direction of a ring, which begins at the top.</summary>
    public bool FillClockwise { get; set { field = value; Redraw(); } } = true;

    /// <summary>Keeps the sprite's proportions inside the rectangle.</summary>
    public bool PreserveAspect { get; set { field = value; Redraw(); } }

    Vector2 ILayoutSize.MinSize => Vector2.Zero;

    Vector2 ILayoutSize.PreferredSize => Sprite?.Size ?? Vector2.Zero;

    internal override void OnColorChanged()
    {
        _tint?.Dispose();
        _tint = null;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnColorChanged();
    }

    internal override void Paint(SKCanvas canvas, in SKRect bounds, float opacity, float pixelScale)
    {
        // A sliced image ignores PreserveAspect, since its middle is meant to stretch.
        var area = Type != ImageType.Sliced && PreserveAspect && Sprite is { } kept ? Fit(bounds, kept.Size) : bounds;
        var clipped = Type == ImageType.Filled && FillAmount < 1;
        if (clipped)
        {
            // Leaves before Save, so that the canvas state stays balanced.
            if (FillAmount <= 0)
                return;
            canvas.Save();
            ClipToFill(canvas, area);
        }

        if (Sprite is null)
        {
            Apply(s_paint, area, opacity);
            // The shared paint may still hold the tint of the image drawn before.
            s_paint.ColorFilter = null;
            canvas.DrawRect(area, s_paint);
        }
        else
        {
            PaintSprite(canvas, Sprite, area, opacity, pixelScale);
        }

        if (clipped)
            canvas.Restore();
    }

    private void PaintSprite(SKCanvas canvas, Sprite sprite, SKRect area, float opacity, float pixelScale)
    {
        s_paint.Shader = null;
        s_paint.Color = Color.White.ToArgb(opacity * Color.A);
        // Modulate multiplies each pixel by the colour, so white needs no filter. The filter takes
        // the colour at full alpha because the paint already carries the opacity, which would
        // otherwise count twice.
        s_paint.ColorFilter = Color is { R: 1, G: 1, B: 1 }
            ? null
            : _tint ??= SKColorFilter.CreateBlendMode(Color.WithAlpha(1).ToArgb(), SKBlendMode.Modulate);
        if (Type == ImageType.Sliced && sprite.Border != Vector4.Zero)
        {
            // Asks for the sprite at its own size, not the area's, because the corners are drawn
            // at that size and only the parts between them stretch.
            var image = sprite.Image((int)MathF.Ceiling(sprite.Size.X * pixelScale), (int)MathF.Ceiling(sprite.Size.Y * pixelScale));
            PaintSliced(canvas, image, sprite, area);
            return;
        }

        if (Type == ImageType.Repeated)
        {
            PaintRepeated(canvas, sprite, area, pixelScale);
            return;
        }

        var drawn = sprite.Image((int)MathF.Round(area.Width * pixelScale), (int)MathF.Round(area.Height * pixelScale));
        canvas.DrawImage(drawn, area, sprite.IsDrawnToSize ? s_exactSampling : s_sampling, s_paint);
    }

    /// <remarks>Whole pixels, as a seam would show between two copies.</remarks>
    private static void PaintRepeated(SKCanvas canvas, Sprite sprite, in SKRect area, float pixelScale)
    {
        // Each copy takes the area's height and the sprite's proportions: a 200 by 100 sprite in
        // an area 50 high at pixel scale 2 gives 200 by 100 pixels, a step of 100 units.
        var (width, height) = (MathF.Round(area.Height * sprite.Size.X / sprite.Size.Y * pixelScale), MathF.Round(area.Height * pixelScale));
        // A width of zero would also give a step of zero, by which the code below divides.
        if (width < 1 || height < 1)
            return;
        var image = sprite.Image((int)width, (int)height);
        var step = width / pixelScale;
        var first = area.MidX - step / 2;
        // One copy is centred, then moved left by whole steps until it covers the left edge. With
        // an area from 0 to 250 and a step of 100, first goes from 75 to -25, and copies begin at
        // -25, 75 and 175.
        first -= MathF.Ceiling((first - area.Left) / step) * step;
        canvas.Save();
        canvas.ClipRect(area);
        for (var left = MathF.Round(first * pixelScale) / pixelScale; left < area.Right; left += step)
            canvas.DrawImage(image, SKRect.Create(left, area.Top, step, area.Height), s_exactSampling, s_paint);
        canvas.Restore();
    }

    private static void PaintSliced(SKCanvas canvas, SKImage image, Sprite sprite, SKRect area)
    {
        var (sx, sy) = (image.Width / sprite.Size.X, image.Height / sprite.Size.Y);
        var border = sprite.Border;
        // Borders that do not fit are scaled down by one factor for both axes, so corners keep
        // their shape: 30 and 30 in a width of 40 give 2/3, so 20 each. The lower bound of 1
        // avoids dividing by zero where there is no border.
        var shrink = Math.Min(1, Math.Min(area.Width / Math.Max(border.X + border.Z, 1), area.Height / Math.Max(border.Y + border.W, 1)));
        ReadOnlySpan<float> fromX = [0, border.X * sx, image.Width - border.Z * sx, image.Width];
        // Border holds left, bottom, right and top as X, Y, Z and W; rows run downward, so W comes
        // first here.
        ReadOnlySpan<float> fromY = [0, border.W * sy, image.Height - border.Y * sy, image.Height];
        ReadOnlySpan<float> toX = [area.Left, area.Left + border.X * shrink, area.Right - border.Z * shrink, area.Right];
        ReadOnlySpan<float> toY = [area.Top, area.Top + border.W * shrink, area.Bottom - border.Y * shrink, area.Bottom];
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var from = new SKRect(fromX[column], fromY[row], fromX[column + 1], fromY[row + 1]);
                var to = new SKRect(toX[column], toY[row], toX[column + 1], toY[row + 1]);
                // A missing border, or a middle squeezed to nothing, leaves empty cells to skip.
                if (from is { Width: > 0, Height: > 0 } && to is { Width: > 0, Height: > 0 })
                    canvas.DrawImage(image, from, to, s_sampling, s_paint);
            }
        }
    }

    private void ClipToFill(SKCanvas canvas, SKRect area)
    {
        if (FillMethod == FillMethod.Horizontal)
        {
            canvas.ClipRect(SKRect.Create(area.Left, area.Top, area.Width * FillAmount, area.Height), antialias: true);
        }
        else if (FillMethod == FillMethod.Vertical)
        {
            // Grows upward from the bottom edge.
            var height = area.Height * FillAmount;
            canvas.ClipRect(SKRect.Create(area.Left, area.Bottom - height, area.Width, height), antialias: true);
        }
        else
        {
            using var wedge = new SKPathBuilder();
            wedge.MoveTo(area.MidX, area.MidY);
            // The oval reaches far beyond the area, so its curve never cuts the corners and only
            // the wedge's straight sides show. Angles begin at -90, the top, and grow clockwise as
            // y points down: a fill of 0.25 shows the upper right quarter.
            wedge.ArcTo(SKRect.Inflate(area, area.Width, area.Height), -90, 360 * FillAmount * (FillClockwise ? 1 : -1), forceMoveTo: false);
            wedge.Close();
            using var path = wedge.Detach();
            canvas.ClipPath(path, antialias: true);
        }
    }

    private static SKRect Fit(in SKRect bounds, Vector2 size)
    {
        if (size.X <= 0 || size.Y <= 0)
            return bounds;
        // The tighter axis decides: 200 by 100 in a square of 100 gets scale 0.5 and becomes 100
        // by 50, centred.
        var scale = Math.Min(bounds.Width / size.X, bounds.Height / size.Y);
        var (width, height) = (size.X * scale, size.Y * scale);
        return SKRect.Create(bounds.MidX - width / 2, bounds.MidY - height / 2, width, height);
    }
}
