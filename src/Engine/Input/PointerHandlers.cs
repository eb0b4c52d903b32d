using System.Numerics;

namespace Kestrova.Engine;

/// <summary>A pointer's state in one event; positions are in the world.</summary>
public sealed class PointerEvent
{
    public Vector2 Position { get; internal set; }

    /// <summary>Where the button or finger went down.</summary>
    public Vector2 PressPosition { get; internal set; }

    /// <summary>How far it moved since the previous event.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Wheel steps: positive away from the player.</summary>
    public Vector2 Scroll { get; internal set; }

    /// <summary>The topmost object under the pointer.</summary>
    public SceneObject? Target { get; internal set; }
}

public interface IPointerDownHandler
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUpHandler
{
    void OnPointerUp(PointerEvent pointer);
}

/// <summary>Called when a press ends on the object it began on, without having become a drag.</summary>
public interface IPointerClickHandler
{
    void OnPointerClick(PointerEvent pointer);
}

/// <summary>Called on the press that may become a drag, before anything has moved.</summary>
public interface IPotentialDragHandler
{
    void OnPotentialDrag(PointerEvent pointer);
}

public interface IDragHandler
{
    void OnDragBegin(PointerEvent pointer);

    void OnDrag(PointerEvent pointer);

    void OnDragEnd(PointerEvent pointer);
}

/// <summary>Something that a mouse can point at.</summary>
public interface IHoverHandler
{
    /// <summary>What the pointer looks like at that place of the world.</summary>
    PointerShape PointerShapeAt(Vector2 position);

    /// <summary>The mouse came over it, or went away.</summary>
    void OnHover(bool isOver)
    {
    }
}

public interface IScrollHandler
{
    void OnScroll(PointerEvent pointer);
}
