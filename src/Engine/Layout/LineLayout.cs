using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Children in one line. Along the line each has its preferred length and spare room goes to the flexible ones.</summary>
public abstract class LineLayout(int main) : LayoutGroup
{
    /// <summary>Stretches the children across the line; otherwise they keep their preferred size.</summary>
    public bool StretchAcross { get; set { field = value; Changed(layout: true); } } = true;

    /// <summary>Gives every child the same length, filling the line.</summary>
    public bool Even { get; set { field = value; Changed(layout: true); } }

    protected override Vector2 Measure(Func<SceneObject, Vector2> of)
    {
        var total = Vector2.Zero;
        var items = Items;
        foreach (var item in items)
        {
            var size = of(item);
            total[main] += size[main];
            total[1 - main] = Math.Max(total[1 - main], size[1 - main]);
        }

        total[main] += Spacing * Math.Max(items.Count - 1, 0);
        return total + Padding.Total;
    }

    protected override void Arrange(int axis)
    {
        var items = Items;
        var room = Transform.Size[axis] - Padding.Total[axis];
        if (axis == main)
            ArrangeAlong(items, room);
        else
            ArrangeAcross(items, room, axis);
    }

    private void ArrangeAlong(List<SceneObject> items, float room)
    {
        var (wanted, needed, flexible) = (0f, 0f, 0f);
        foreach (var item in items)
        {
            wanted += LayoutSizes.Preferred(item)[main];
            needed += LayoutSizes.Min(item)[main];
            flexible += Flexible(item);
        }

        room -= Spacing * Math.Max(items.Count - 1, 0);
        var spare = room - wanted;
        var squeeze = spare < 0 && wanted > needed ? Math.Min(1, -spare / (wanted - needed)) : 0;
        var start = Padding.Start[main] + (spare > 0 && flexible == 0 && !Even ? spare * Alignment[main] : 0);
        foreach (var item in items)
        {
            var length = LayoutSizes.Preferred(item)[main];
            length -= (length - LayoutSizes.Min(item)[main]) * squeeze;
            if (Even)
                length = room / items.Count;
            else if (spare > 0 && flexible > 0)
                length += spare * Flexible(item) / flexible;
            SetAlong(item, main, start, length);
            start += length + Spacing;
        }
    }

    private void ArrangeAcross(List<SceneObject> items, float room, int axis)
    {
        foreach (var item in items)
        {
            var length = StretchAcross ? room : Math.Min(LayoutSizes.Preferred(item)[axis], room);
            SetAlong(item, axis, Padding.Start[axis] + (room - length) * Alignment[axis], length);
        }
    }

    private float Flexible(SceneObject item) => item.Get<LayoutElement>()?.Flexible[main] ?? 0;
}

/// <summary>Children side by side, from left to right.</summary>
public sealed class RowLayout() : LineLayout(0);

/// <summary>Children below each other, from top to bottom.</summary>
public sealed class ColumnLayout() : LineLayout(1);
