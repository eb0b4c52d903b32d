using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>Off-screen pictures of what is on the screen.</summary>
public static class Snapshot
{
    /// <summary>The object and everything below it, on a transparent ground.</summary>
    public static Sprite Of(SceneObject item, int width, int height)
    {
        World.LayOut();
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Renderer.Draw(surface.Canvas, item, width, height);
        return Sprite.FromImage(surface.Snapshot());
    }

    /// <summary>The whole window as it looks now.</summary>
    public static Sprite OfScreen()
    {
        World.LayOut();
        using var surface = SKSurface.Create(new SKImageInfo(Screen.PixelWidth, Screen.PixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul));
        Renderer.Draw(surface.Canvas, Screen.PixelWidth, Screen.PixelHeight);
        return Sprite.FromImage(surface.Snapshot());
    }
}
