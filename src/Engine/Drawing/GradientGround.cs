using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>
/// A large gradient, kept as pixels: computing one for a whole window takes longer than drawing everything on it.
/// </summary>
internal sealed class GradientGround : IDisposable
{
    private static readonly SKPaint s_paint = new();

    private ColorGradient? _gradient;
    private SKImage? _image;

    public void Draw(SKCanvas canvas, ColorGradient gradient, in SKRectI pixels, float opacity)
    {
        if (_image is null || gradient != _gradient || (_image.Width, _image.Height) != (pixels.Width, pixels.Height))
            Render(gradient, pixels.Width, pixels.Height);
        s_paint.Color = Color.White.ToArgb(opacity);
        canvas.DrawImage(_image, pixels.Left, pixels.Top, SKSamplingOptions.Default, s_paint);
    }

    public void Dispose()
    {
        _image?.Dispose();
        _image = null;
    }

    private void Render(ColorGradient gradient, int width, int height)
    {
        Dispose();
        _gradient = gradient;
        var alpha = gradient.Stops.All(static stop => stop.Color.A >= 1) ? SKAlphaType.Opaque : SKAlphaType.Premul;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, alpha));
        using var shader = Graphic.CreateShader(gradient, SKRect.Create(width, height));
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        surface.Canvas.DrawPaint(paint);
        _image = surface.Snapshot();
    }
}
