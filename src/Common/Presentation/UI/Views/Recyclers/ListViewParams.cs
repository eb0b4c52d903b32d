using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>The measures of the <see cref="ListView"/> beside it.</summary>
public class ListViewParams : Component
{
    /// <summary>The gap between neighbours.</summary>
    public float Spacing { get; set; }

    /// <summary>X: where items start from the left; Y: from the top; Z: room added at the end of the list.</summary>
    public Vector3 Padding { get; set; }

    public Vector2 ViewHolderSize { get; set; }

    /// <summary>Makes the list as large as its content, within the two bounds.</summary>
    public bool IsControllScrollViewSize { get; set; }

    public Vector2 MinScrollViewSize { get; set; }

    public Vector2 MaxScrollViewSize { get; set; }

    /// <summary>How many views the list has: those that fit in sight, and a margin. 0 makes as many as the list is long, also when it grows.</summary>
    public int VisibleItemsCount { get; set; }

    public bool UpdateSiblingIndexes { get; set; }

    /// <summary>How many items before the first one in sight keep their views.</summary>
    public int RecycleOffet { get; set; }
}
