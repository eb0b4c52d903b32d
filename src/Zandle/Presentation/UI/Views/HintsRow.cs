using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A bar with one large button in the middle and the others spread over both halves, however many are shown.</summary>
public sealed class HintsRow : LayoutGroup
{
    private const float MinGap = 12;
    private const float PairGap = 28;

    /// <summary>The large button.</summary>
    public SceneObject Main { get; set; } = null!;

    /// <summary>The ground under the buttons.</summary>
    public SceneObject Bar { get; set; } = null!;

    /// <summary>Of the others, unless a half is too crowded for it.</summary>
    public float ButtonSize { get; set; }

    protected override Vector2 Measure(Func<SceneObject, Vector2> of) => Main.Transform.Size;

    protected override void Arrange(int axis)
    {
        SceneObject[] others = [.. Items.Where(item => item != Main && item != Bar)];
        var middle = Transform.Size[axis] / 2;
        if (axis == 1)
        {
            Place(Bar, axis, middle, ButtonSize);
            Place(Main, axis, middle, Main.Transform.Height);
            foreach (var item in others)
                Place(item, axis, middle, ButtonSize);
        }
        else if (others is [var only])
        {
            ArrangePair(only, middle);
        }
        else
        {
            ArrangeHalves(others, middle);
        }
    }

    private static void Place(SceneObject item, int axis, float center, float length) => SetAlong(item, axis, center - length / 2, length);

    /// <summary>Two buttons stand side by side on a bar of their own size.</summary>
    private void ArrangePair(SceneObject other, float middle)
    {
        var main = Main.Transform.Width;
        var length = PairGap + ButtonSize + PairGap + main;
        Place(Bar, 0, middle, length);
        other.Transform.LocalScale = Vector3.One;
        Place(other, 0, middle - length / 2 + PairGap + ButtonSize / 2, ButtonSize);
        Place(Main, 0, middle + length / 2 - main / 2, main);
    }

    private void ArrangeHalves(SceneObject[] others, float middle)
    {
        var main = Main.Transform.Width;
        Place(Bar, 0, middle, middle * 2);
        Place(Main, 0, middle, main);

        var half = middle - main / 2;
        var onLeft = others.Length / 2;
        var size = Math.Min(ButtonSize, half / Math.Max(others.Length - onLeft, 1) - MinGap);
        for (var i = 0; i < others.Length; i++)
        {
            var (start, index, count) = i < onLeft ? (0, i, onLeft) : (middle + main / 2, i - onLeft, others.Length - onLeft);
            var gap = (half - count * size) / (count + 1);
            others[i].Transform.LocalScale = new(size / ButtonSize, size / ButtonSize, 1);
            Place(others[i], 0, start + gap + size / 2 + index * (size + gap), ButtonSize);
        }
    }
}
