using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Reports each touch of its area, as soon as it begins.</summary>
public class TouchView : Component, IPointerDownHandler
{
    public event Action? OnTouch;

    public Action<TouchView>? OnTouchListener { get; set; }

    public virtual void OnPointerDown(PointerEvent pointer)
    {
        OnTouch?.Invoke();
        OnTouchListener?.Invoke(this);
    }

    protected override void OnDestroyed() => OnTouch = null;
}
