namespace Kestrova.Engine;

/// <summary>Makes its object as large as its content would like, on the sides that are switched on.</summary>
public sealed class ContentFitter : Component, ILayoutController
{
    public bool Horizontal { get; set { field = value; Changed(layout: true); } }

    public bool Vertical { get; set { field = value; Changed(layout: true); } } = true;

    public void LayOutHorizontally()
    {
        if (Horizontal)
            Transform.Size = Transform.Size with { X = LayoutSizes.Preferred(Object).X };
    }

    public void LayOutVertically()
    {
        if (Vertical)
            Transform.Size = Transform.Size with { Y = LayoutSizes.Preferred(Object).Y };
    }
}
