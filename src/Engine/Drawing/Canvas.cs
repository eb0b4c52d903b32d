namespace Kestrova.Engine;

/// <summary>
/// A layer of the picture: everything below its object is drawn together, over the layers of a lower sort order.
/// Disabling it hides that part and lets pointers through, while its objects go on living.
/// A canvas inside another one is drawn with it, unless it has an order of its own.
/// So the shadows of many things can lie below all of them, and what is held above everything beside it.
/// </summary>
public sealed class Canvas : Component
{
    private static readonly List<Canvas> s_separate = [];

    public int SortOrder
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Changed(layout: false);
        }
    }

    /// <summary>
    /// Draws this inner canvas at its own sort order: within the nearest canvas above that <see cref="SortsInner"/>, else among all layers.
    /// </summary>
    public bool HasOwnOrder
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (IsRunning)
                Register();
            Changed(layout: false);
        }
    }

    /// <summary>
    /// Keeps inner canvases with an order of their own inside this one: a negative order lies below everything else in it, a positive one above.
    /// </summary>
    public bool SortsInner { get; set; }

    internal static IReadOnlyList<Canvas> Separate => s_separate;

    internal bool IsSeparate => HasOwnOrder && Object.Parent is not null;

    /// <summary>The canvas in which this one is sorted, or none.</summary>
    internal Canvas? Sorter
    {
        get
        {
            for (var at = Object.Parent; at is not null; at = at.Parent)
            {
                if (at.Canvas is { Enabled: true, SortsInner: true } sorter)
                    return sorter;
            }

            return null;
        }
    }

    /// <summary>The lowest order beyond the given one among the canvases that this one sorts.</summary>
    internal int? OrderAfter(int order) => NextOrder(order, 1);

    /// <summary>The highest order before the given one among the canvases that this one sorts.</summary>
    internal int? OrderBefore(int order) => NextOrder(order, -1);

    protected override void OnEnabled() => Register();

    protected override void OnDisabled() => s_separate.Remove(this);

    private void Register()
    {
        s_separate.Remove(this);
        if (IsSeparate)
            s_separate.Add(this);
    }

    private int? NextOrder(int order, int direction)
    {
        int? next = null;
        foreach (var canvas in s_separate)
        {
            var isNearer = canvas.SortOrder.CompareTo(order) == direction && (next is null || canvas.SortOrder.CompareTo(next.Value) == -direction);
            if (isNearer && canvas.Sorter == this)
                next = canvas.SortOrder;
        }

        return next;
    }
}
