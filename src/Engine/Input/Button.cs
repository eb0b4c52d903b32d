using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Reports clicks. It gives way a little while it is pressed, and comes a little closer to a mouse that is over it.</summary>
public sealed class Button : Component, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler, IHoverHandler
{
    private const float SecondsToGiveWay = 0.07f;
    private const float SecondsToCome = 0.3f;
    private const float Closeness = -0.4f;

    /// <summary>1 while it is pressed, negative below a mouse.</summary>
    private float _pressed;
    private bool _isDown;
    private bool _isHovered;
    private float _shown;

    public event Action? Clicked;

    public bool Interactable { get; set; } = true;

    /// <summary>Whether a press would do anything; a mouse is told so.</summary>
    public bool IsAwaited { get; set; } = true;

    /// <summary>What shrinks while pressed; the button's own object when none is set.</summary>
    public Transform? PressTarget { get; set; }

    /// <summary>The scale while pressed; 1 keeps still.</summary>
    public float PressedScale { get; set; } = 0.95f;

    /// <summary>How far what gives way moves while pressed.</summary>
    public Vector2 PressedOffset { get; set; }

    public void OnPointerDown(PointerEvent pointer) => _isDown = CanClick;

    public void OnPointerUp(PointerEvent pointer) => _isDown = false;

    public PointerShape PointerShapeAt(Vector2 position) => IsAwaited && CanClick ? PointerShape.Hand : PointerShape.Arrow;

    public void OnHover(bool isOver) => _isHovered = isOver;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (CanClick)
            Clicked?.Invoke();
    }

    /// <summary>Clicks it as a player would.</summary>
    public void Click()
    {
        if (CanClick && Object.IsActiveInHierarchy)
            Clicked?.Invoke();
    }

    protected override void OnUpdate()
    {
        var aim = _isDown ? 1 : _isHovered && IsAwaited && CanClick ? Closeness : 0;
        if (_pressed == aim)
            return;
        var step = Clock.UnscaledDeltaTime / (_isDown || _pressed > 0 ? SecondsToGiveWay : SecondsToCome);
        _pressed = aim > _pressed ? Math.Min(aim, _pressed + step) : Math.Max(aim, _pressed - step);
        ShowPressed();
    }

    protected override void OnDisabled()
    {
        (_isDown, _isHovered, _pressed) = (false, false, 0);
        ShowPressed();
    }

    private bool CanClick => Interactable && Input.IsInteractable(Object);

    /// <summary>Changes scale and place by what the press has changed, on top of whatever an animation has set meanwhile.</summary>
    private void ShowPressed()
    {
        if (_pressed == _shown)
            return;
        var target = PressTarget ?? Transform;
        var (from, to) = (1 + (PressedScale - 1) * _shown, 1 + (PressedScale - 1) * _pressed);
        target.LocalScale *= new Vector3(to / from, to / from, 1);
        target.AnchoredPosition += PressedOffset * (_pressed - _shown);
        _shown = _pressed;
    }
}
