using System.Numerics;

namespace Kestrova.Engine;

/// <summary>The window as the game sees it: at least 1080 x 1920 reference units, more on the side where the window is longer.</summary>
public static class Screen
{
    public const float ReferenceWidth = 1080;
    public const float ReferenceHeight = 1920;

    /// <summary>The window's size in reference units.</summary>
    public static Vector2 Size { get; private set; } = new(ReferenceWidth, ReferenceHeight);

    public static int PixelWidth { get; private set; } = 1080;

    public static int PixelHeight { get; private set; } = 1920;

    /// <summary>Pixels of one reference unit.</summary>
    public static float Scale { get; private set; } = 1;

    public static float DotsPerInch { get; internal set; } = 96;

    public static int RefreshRate { get; internal set; } = 60;

    /// <summary>Frames a second that the host aims at; 0 follows the display.</summary>
    public static int TargetFrameRate { get; set; }

    internal static void Resize(int pixelWidth, int pixelHeight)
    {
        (PixelWidth, PixelHeight) = (Math.Max(pixelWidth, 1), Math.Max(pixelHeight, 1));
        Scale = Math.Min(PixelWidth / ReferenceWidth, PixelHeight / ReferenceHeight);
        Size = new(PixelWidth / Scale, PixelHeight / Scale);
        SceneLoader.ForEachRoot(static root => root.Transform.MarkStale());
        World.Changed(layout: true);
    }

    /// <summary>A window pixel, counted from the upper left, as a point in the world.</summary>
    internal static Vector2 ToWorld(float pixelX, float pixelY) =>
        new((pixelX - PixelWidth / 2f) / Scale, (PixelHeight / 2f - pixelY) / Scale);
}
