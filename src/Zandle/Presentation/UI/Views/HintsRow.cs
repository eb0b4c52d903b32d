using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Buttons at equal distances in the middle of a line, which they fill as far as it looks like one row.</summary>
public sealed class HintsRow : LayoutGroup
{
    private const float MaxGap = 68;

    protected override Vector2 Measure(Func<SceneObject, Vector2> of) => Transform.Size;

    protected override void Arrange(int axis)
    {
        var items = Items;
        var (room, length) = (Transform.Size[axis], items.Sum(static item => item.Transform.Width));
        var gap = Math.Min((room - length) / Math.Max(items.Count - 1, 1), MaxGap);
        var start = (room - length - gap * (items.Count - 1)) / 2;
        foreach (var item in items)
        {
            var size = item.Transform.Size[axis];
            SetAlong(item, axis, axis == 0 ? start : (room - size) / 2, size);
            start += size + gap;
        }
    }
}
