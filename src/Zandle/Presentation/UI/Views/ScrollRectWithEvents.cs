using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A scroll area that tells of the player's drags, after it has followed them.</summary>
public sealed class ScrollRectWithEvents : ScrollArea
{
    /// <summary>How far a hasty tap may slide before it is a drag.</summary>
    public float Slack { get; set; }

    public Action<PointerEvent>? OnBeginDragListener { get; set; }

    public Action<PointerEvent>? OnDragListener { get; set; }

    public Action<PointerEvent>? OnEndDragListener { get; set; }

    public override void OnDragBegin(PointerEvent pointer) => BeginBeyondSlack(pointer);

    public override void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging && !BeginBeyondSlack(pointer))
            return;
        base.OnDrag(pointer);
        OnDragListener?.Invoke(pointer);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        if (!IsDragging)
            return;
        base.OnDragEnd(pointer);
        OnEndDragListener?.Invoke(pointer);
    }

    private bool BeginBeyondSlack(PointerEvent pointer)
    {
        if (Vector2.Distance(pointer.Position, pointer.PressPosition) < Slack)
            return false;
        base.OnDragBegin(pointer);
        OnBeginDragListener?.Invoke(pointer);
        return true;
    }
}
