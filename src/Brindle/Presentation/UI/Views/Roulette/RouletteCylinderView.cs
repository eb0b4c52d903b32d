using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Roulette;

/// <summary>The wheel's body, which a swipe sets spinning.</summary>
public sealed class RouletteCylinderView : View, IDragHandler
{
    private bool _interactable;

    public Action<RouletteCylinderView>? OnDragListener { get; set; }

    public void SetInteractable(bool interactable) => _interactable = interactable;

    /// <summary>Once a swipe, however far it goes.</summary>
    public void OnDragBegin(PointerEvent pointer)
    {
        if (_interactable)
            OnDragListener?.Invoke(this);
    }

    public void OnDrag(PointerEvent pointer)
    {
    }

    public void OnDragEnd(PointerEvent pointer)
    {
    }
}
