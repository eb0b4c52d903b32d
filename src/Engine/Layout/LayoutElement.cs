using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Fixes what an object asks of its layout; a negative length leaves that side to the object's content.</summary>
public sealed class LayoutElement : Component, ILayoutSize
{
    public Vector2 MinSize { get; set { field = value; Changed(layout: true); } } = new(-1);

    public Vector2 PreferredSize { get; set { field = value; Changed(layout: true); } } = new(-1);

    /// <summary>The share of spare room that it takes beside others; 0 takes none.</summary>
    public Vector2 Flexible { get; set { field = value; Changed(layout: true); } }

    /// <summary>Leaves the object where it is.</summary>
    public bool Ignore { get; set { field = value; Changed(layout: true); } }
}
