using Kestrova.Engine;

namespace Kestrova.Core.Extentions;

/// <summary>Rounding, easing curves and colours.</summary>
public static class MiscExtentions
{
    public delegate float FloatAction(float value);

    /// <summary>The nearest multiple of the base, halves to the even one; 1 for a base of 0.</summary>
    public static int Round(this int target, int roundBase) => roundBase == 0 ? 1 : (int)MathF.Round((float)target / roundBase) * roundBase;

    /// <summary>The base name and the object's path from itself up to its root.</summary>
    public static string GetHierarchyName(this Transform transform, string baseName)
    {
        var names = new List<string>();
        for (var at = transform.Object; at is not null; at = at.Parent)
            names.Add(at.Name);

        return baseName + string.Join('.', names);
    }

    /// <summary>Slow, then fast.</summary>
    public static float InterpolateAccelerate(this float input, float factor) => factor == 1 ? input * input : MathF.Pow(input, factor);

    /// <summary>Fast, then slow.</summary>
    public static float InterpolateDecelerate(this float input, float factor) =>
        NanToZero(factor == 1 ? 1 - (1 - input) * (1 - input) : 1 - MathF.Pow(1 - input, 2 * factor));

    /// <summary>Slow, fast, slow.</summary>
    public static float InterpolateAccelerateDeccelerate(this float t) => NanToZero((float)(Math.Cos((t + 1d) * Math.PI) / 2 + 0.5));

    /// <summary>Fast, slow, fast.</summary>
    public static float InterpolateDeccelerateAccelerate(this float t)
    {
        var decelerated = t.InterpolateDecelerate(1);
        return NanToZero(decelerated + MathF.Min(t * t, 1) * (t * t - decelerated));
    }

    public static Color SetR(this Color color, FloatAction action) => new(action(color.R), color.G, color.B, color.A);

    public static Color SetG(this Color color, FloatAction action) => new(color.R, action(color.G), color.B, color.A);

    public static Color SetB(this Color color, FloatAction action) => new(color.R, color.G, action(color.B), color.A);

    public static Color SetA(this Color color, FloatAction action) => color.WithAlpha(action(color.A));

    /// <summary>How bright the colour looks.</summary>
    public static float Lumens(this Color color) => 0.3f * color.R + 0.59f * color.G + 0.11f * color.B;

    private static float NanToZero(float value) => float.IsNaN(value) ? 0 : value;
}
