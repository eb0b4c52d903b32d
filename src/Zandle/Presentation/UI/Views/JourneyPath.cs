using System.Numerics;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The way up the mountain: where each level lies in the map's content.</summary>
public static class JourneyPath
{
    public const int Levels = 15;

    private const float Step = 196;
    private const float Swing = 290;
    private const float Foot = 420;
    private const float Peak = 420;
    private const float Sky = 390;

    public const float Height = Foot + (Levels - 1) * Step + Peak + Sky;

    /// <summary>What the last level leads to.</summary>
    public static Vector2 Summit => At(Levels + 1);

    /// <summary>Seen from the middle of the content's lower edge. Numbers between two levels lie on the way from one to the other.</summary>
    public static Vector2 At(float level)
    {
        var climbed = Math.Min(level, Levels) - 1;
        return new(Swing * MathF.Sin((level - 1) * MathF.PI / 3), Foot + climbed * Step + Math.Max(0, level - Levels) * Peak);
    }
}
