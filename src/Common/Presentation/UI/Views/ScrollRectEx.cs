/*
 * Scrolls along its own axis and passes drags along the other one to the objects above it.
 * OnDragBegin decides once who gets the drag, and OnDrag and OnDragEnd follow that choice through
 * RouteToParent. Wheel turns are routed apart from this, to the nearest scroll area above.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A scroll area that hands drags and wheel turns along the other axis to the scroll areas around it.</summary>
public class ScrollRectEx : ScrollArea
{
    /// <summary>The present drag belongs to what lies around this area.</summary>
    protected bool RouteToParent { get; private set; }

    public override void OnPotentialDrag(PointerEvent pointer)
    {
        // The direction of the drag is not known yet, so both the handlers above and this area are
        // told.
        Forward<IPotentialDragHandler>(pointer, static (handler, pointer) => handler.OnPotentialDrag(pointer));
        base.OnPotentialDrag(pointer);
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        var moved = pointer.Position - pointer.PressPosition;
        var (x, y) = (MathF.Abs(moved.X), MathF.Abs(moved.Y));
        // In an area that scrolls only vertically, a move of (30, 10) gives x > y and goes to the
        // parents; (10, 30) stays here, and so does a tie.
        RouteToParent = !Horizontal && x > y || !Vertical && x < y;
        if (RouteToParent)
            Forward<IDragHandler>(pointer, static (handler, pointer) => handler.OnDragBegin(pointer));
        else
            base.OnDragBegin(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        if (RouteToParent)
            Forward<IDragHandler>(pointer, static (handler, pointer) => handler.OnDrag(pointer));
        else
            base.OnDrag(pointer);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        if (RouteToParent)
            Forward<IDragHandler>(pointer, static (handler, pointer) => handler.OnDragEnd(pointer));
        else
            base.OnDragEnd(pointer);
        // Cleared only after the branch above has used it, or the handlers that got the drag would
        // not hear of its end.
        RouteToParent = false;
    }

    public override void OnScroll(PointerEvent pointer)
    {
        // The search starts at the parent, so this area does not find itself. Only the nearest
        // scroll area counts: if that one is not vertical, the wheel is handled here.
        if (!Vertical && Object.Parent?.GetInParents<ScrollArea>() is { Vertical: true } around)
            around.OnScroll(pointer);
        else
            OnWheel(pointer);
    }

    /// <summary>The wheel was turned over this area, and no other one wants it.</summary>
    protected virtual void OnWheel(PointerEvent pointer) => base.OnScroll(pointer);

    private void Forward<T>(PointerEvent pointer, Action<T, PointerEvent> call) where T : class
    {
        // The walk goes on to the root and does not stop at the first match, so several handlers
        // can get the same event.
        for (var at = Object.Parent; at is not null; at = at.Parent)
        {
            for (var i = 0; i < at.Components.Count; i++)
            {
                if (at.Components[i] is T handler && at.Components[i].IsActiveAndEnabled)
                    call(handler, pointer);
            }
        }
    }
}
