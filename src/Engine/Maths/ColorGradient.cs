namespace Kestrova.Engine;

/// <summary>Colours along a line, from position 0 (top or left) to 1.</summary>
public sealed record ColorGradient(params ColorGradient.Stop[] Stops)
{
    public ColorGradient(Color from, Color to)
        : this(new Stop(0, from), new Stop(1, to))
    {
    }

    /// <summary>The line's direction in degrees: 0 runs from top to bottom, 90 from left to right.</summary>
    public float Angle { get; init; }

    public Color Evaluate(float position)
    {
        if (Stops.Length == 0)
            return Color.White;
        for (var i = 1; i < Stops.Length; i++)
        {
            var (from, to) = (Stops[i - 1], Stops[i]);
            if (position <= to.Position)
                return Color.Lerp(from.Color, to.Color, (position - from.Position) / Math.Max(to.Position - from.Position, 1e-6f));
        }

        return Stops[^1].Color;
    }

    public readonly record struct Stop(float Position, Color Color);
}
