using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>
/// A large gradient, kept as pixels: computing one for a whole window takes longer than drawing everything on it.
/// One that runs straight down is the same all along a row, so a strip of it is enough.
/// </summary>
internal sealed class GradientGround : IDisposable
{
    /// <summary>A multiple of the dither's pattern, so that nobody sees where strips meet.</summary>
    private const int StripWidth = 64;

    private static readonly SKPaint s_paint = new();

    private ColorGradient? _gradient;
    private SKImage? _image;

    public void Draw(SKCanvas canvas, ColorGradient gradient, in SKRectI pixels, float opacity)
    {
        var width = gradient.Angle == 0 ? StripWidth : pixels.Width;
        if (_image is null || gradient != _gradient || (_image.Width, _image.Height) != (width, pixels.Height))
            Render(gradient, width, pixels.Height);
        s_paint.Color = Color.White.ToArgb(opacity);
        canvas.Save();
        canvas.ClipRect(new(pixels.Left, pixels.Top, pixels.Right, pixels.Bottom));
        for (var x = pixels.Left; x < pixels.Right; x += width)
            canvas.DrawImage(_image, x, pixels.Top, SKSamplingOptions.Default, s_paint);
        canvas.Restore();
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
        var alpha = Array.TrueForAll(gradient.Stops, static stop => stop.Color.A >= 1) ? SKAlphaType.Opaque : SKAlphaType.Premul;
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, alpha));
        using var shader = Graphic.CreateShader(gradient, SKRect.Create(width, height));
        using var paint = new SKPaint { Shader = shader, IsDither = true };
        surface.Canvas.DrawPaint(paint);
        _image = surface.Snapshot();
    }
}
