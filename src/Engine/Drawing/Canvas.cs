namespace Kestrova.Engine;

/// <summary>
/// A layer of the picture: everything below its object is drawn together, over the layers of a lower sort order.
/// Disabling it hides that part and lets pointers through, while its objects go on living.
/// A canvas inside another one is drawn with it, unless it has an order of its own.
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

    /// <summary>Draws this inner canvas at its own sort order among all layers.</summary>
    public bool HasOwnOrder { get; set; }

    internal static IReadOnlyList<Canvas> Separate => s_separate;

    internal bool IsSeparate => HasOwnOrder && Object.Parent is not null;

    protected override void OnEnabled()
    {
        if (IsSeparate)
            s_separate.Add(this);
    }

    protected override void OnDisabled() => s_separate.Remove(this);
}
