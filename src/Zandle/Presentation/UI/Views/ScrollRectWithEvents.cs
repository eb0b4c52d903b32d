using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A scroll area that tells of the player's drags, after it has followed them.</summary>
public sealed class ScrollRectWithEvents : ScrollArea
{
    public Action<PointerEvent>? OnBeginDragListener { get; set; }

    public Action<PointerEvent>? OnDragListener { get; set; }

    public Action<PointerEvent>? OnEndDragListener { get; set; }

    public override void OnDragBegin(PointerEvent pointer)
    {
        base.OnDragBegin(pointer);
        OnBeginDragListener?.Invoke(pointer);
    }

    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        OnDragListener?.Invoke(pointer);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        base.OnDragEnd(pointer);
        OnEndDragListener?.Invoke(pointer);
    }
}
