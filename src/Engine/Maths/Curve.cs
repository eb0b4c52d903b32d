/*
 * Evaluates keyframes by finding the pair around a time and blending them in Between; outside the
 * keys the nearer end's value holds, and without keys the result is 0. Nothing sorts the keys, so
 * they must be given in ascending time. Tangents are slopes, in value per unit of time.
 */
namespace Kestrova.Engine;

/// <summary>A value over time through keyframes, with cubic interpolation between them.</summary>
public sealed class Curve(params Curve.Key[] keys)
{
    /// <summary>0 to 1 over one second, with soft ends.</summary>
    public static Curve EaseInOut { get; } = Ease(1);

    public IReadOnlyList<Key> Keys => keys;

    public float Duration => keys.Length == 0 ? 0 : keys[^1].Time - keys[0].Time;

    public float LastValue => keys.Length == 0 ? 0 : keys[^1].Value;

    public static Curve Ease(float duration) => new(new Key(0, 0), new Key(duration, 1));

    public static Curve Linear(float duration) =>
        new(new Key(0, 0, 1 / duration, 1 / duration), new Key(duration, 1, 1 / duration, 1 / duration));

    /// <summary>Quick at first, soft at the end.</summary>
    public static Curve EaseOut(float duration) => new(new Key(0, 0, 0, 2.5f / duration), new Key(duration, 1));

    /// <summary>Shoots a little past 1 and comes back.</summary>
    public static Curve Overshoot(float duration, float by = 0.06f) =>
        new(new Key(0, 0, 0, 2.2f / duration), new Key(duration * 0.65f, 1 + by), new Key(duration, 1));

    public float Evaluate(float time)
    {
        if (keys.Length == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
        {
            // The strict test keeps the span above 0: at a time that two keys share, the search
            // moves on to the later pair, so Between does not divide by 0.
            if (time < keys[i].Time)
                return Between(keys[i - 1], keys[i], time);
        }

        return keys[^1].Value;
    }

    private static float Between(Key from, Key to, float time)
    {
        var span = to.Time - from.Time;
        var t = (time - from.Time) / span;
        var (t2, t3) = (t * t, t * t * t);
        // Slopes are multiplied by the span because t runs from 0 to 1. With flat tangents and
        // values 0 and 1, t = 0.25 gives 0.1875 - 0.03125 = 0.15625.
        return (2 * t3 - 3 * t2 + 1) * from.Value
            + (t3 - 2 * t2 + t) * span * from.OutTangent
            + (3 * t2 - 2 * t3) * to.Value
            + (t3 - t2) * span * to.InTangent;
    }

    public readonly record struct Key(float Time, float Value, float InTangent = 0, float OutTangent = 0);
}
