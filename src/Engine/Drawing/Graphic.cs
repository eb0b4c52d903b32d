using System.Numerics;
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>Something that is drawn in its object's rectangle.</summary>
public abstract class Graphic : Component
{
    private SKShader? _shader;
    private SKRect _shaderBounds;

    public Color Color
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            OnColorChanged();
            Changed(layout: false);
        }
    } = Color.White;

    /// <summary>Colours along a line over the rectangle, multiplied with the opacity of <see cref="Color"/>; none for a plain colour.</summary>
    public ColorGradient? Gradient
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            DropShader();
            OnColorChanged();
            Changed(layout: false);
        }
    }

    /// <summary>Whether a pointer over it stops here; what is only to look at should say no.</summary>
    public bool CatchesPointer { get; set; } = true;

    /// <summary>What the drawing may overhang the rectangle on every side, such as a shadow.</summary>
    internal virtual float Overhang => 0;

    /// <summary>Draws with the canvas set to the object's space: origin at the pivot, y downward.</summary>
    internal abstract void Paint(SKCanvas canvas, in SKRect bounds, float opacity, float pixelScale);

    /// <summary>Marks the picture as changed.</summary>
    protected void Redraw() => Changed(layout: false);

    /// <summary>Forgets what was prepared from colours that may be others now.</summary>
    internal virtual void Repaint()
    {
        DropShader();
        OnColorChanged();
        Redraw();
    }

    internal virtual void OnColorChanged()
    {
    }

    internal virtual bool Hits(Vector2 local) => Transform.Rect.Contains(local);

    protected override void OnDestroyed() => DropShader();

    /// <summary>Sets the paint to this graphic's colour or gradient.</summary>
    internal void Apply(SKPaint paint, in SKRect bounds, float opacity)
    {
        if (Gradient is null)
        {
            paint.Shader = null;
            paint.Color = Color.ToArgb(opacity);
            return;
        }

        if (_shader is null || _shaderBounds != bounds)
        {
            DropShader();
            (_shader, _shaderBounds) = (CreateShader(Gradient, bounds), bounds);
        }

        paint.Shader = _shader;
        paint.Color = Color.White.ToArgb(opacity * Color.A);
    }

    private void DropShader()
    {
        _shader?.Dispose();
        _shader = null;
    }

    internal static SKShader CreateShader(ColorGradient gradient, SKRect bounds)
    {
        var (sin, cos) = MathF.SinCos(gradient.Angle * (MathF.PI / 180));
        var reach = (MathF.Abs(sin) * bounds.Width + MathF.Abs(cos) * bounds.Height) / 2;
        var along = new SKPoint(sin * reach, cos * reach);
        var middle = new SKPoint(bounds.MidX, bounds.MidY);
        var colors = new SKColor[gradient.Stops.Length];
        var positions = new float[colors.Length];
        for (var i = 0; i < colors.Length; i++)
            (colors[i], positions[i]) = (gradient.Stops[i].Color.ToArgb(), gradient.Stops[i].Position);
        return SKShader.CreateLinearGradient(middle - along, middle + along, colors, positions, SKShaderTileMode.Clamp);
    }
}
