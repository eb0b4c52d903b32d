using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>Gets the drawing library, the fonts and the text shaper ready on another thread while the system opens the window.</summary>
internal static class WarmUp
{
    public static void Begin() => Task.Run(static () =>
    {
        using var surface = SKSurface.Create(new SKImageInfo(64, 64, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var paint = new SKPaint { IsAntialias = true };
        using var shader = Graphic.CreateShader(new ColorGradient(Color.White, Color.Black), SKRect.Create(64, 64));
        surface.Canvas.Clear(SKColors.White);
        paint.Shader = shader;
        surface.Canvas.DrawRect(SKRect.Create(64, 64), paint);
        surface.Canvas.DrawRoundRect(SKRect.Create(64, 64), 8, 8, paint);
        surface.Canvas.DrawText(Fonts.Get(FontFace.Bold, 40).Shape("0").Glyphs, 0, 40, paint);
    }).Forget();
}
