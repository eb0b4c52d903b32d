using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Room that a group leaves free along its edges.</summary>
public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all)
        : this(all, all, all, all)
    {
    }

    internal Vector2 Start => new(Left, Top);

    internal Vector2 Total => new(Left + Right, Top + Bottom);
}

/// <summary>Places the active children of its object one after another.</summary>
public abstract class LayoutGroup : Component, ILayoutController, ILayoutSize
{
    private readonly List<SceneObject> _items = [];

    public Padding Padding { get; set { field = value; Changed(layout: true); } }

    public float Spacing { get; set { field = value; Changed(layout: true); } }

    /// <summary>Where the children lie in spare room: (0, 0) is the upper left, (1, 1) the lower right.</summary>
    public Vector2 Alignment { get; set { field = value; Changed(layout: true); } } = new(0.5f);

    public Vector2 MinSize => Measure(LayoutSizes.Min);

    public Vector2 PreferredSize => Measure(LayoutSizes.Preferred);

    public void LayOutHorizontally() => Arrange(0);

    public void LayOutVertically() => Arrange(1);

    protected List<SceneObject> Items
    {
        get
        {
            _items.Clear();
            foreach (var child in Object.ChildList)
            {
                if (child.IsActive && child.Get<LayoutElement>() is not { Ignore: true })
                    _items.Add(child);
            }

            return _items;
        }
    }

    protected abstract Vector2 Measure(Func<SceneObject, Vector2> of);

    protected abstract void Arrange(int axis);

    /// <summary>Sets one axis of a child: its start from the left or top edge, and its length.</summary>
    protected static void SetAlong(SceneObject item, int axis, float start, float length)
    {
        var transform = item.Transform;
        var (min, max, delta, position) = (transform.AnchorMin, transform.AnchorMax, transform.SizeDelta, transform.AnchoredPosition);
        min[axis] = max[axis] = axis == 0 ? 0 : 1;
        delta[axis] = length;
        position[axis] = axis == 0 ? start + length * transform.Pivot.X : -start - length * (1 - transform.Pivot.Y);
        (transform.AnchorMin, transform.AnchorMax, transform.SizeDelta, transform.AnchoredPosition) = (min, max, delta, position);
    }
}
