using System.Numerics;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>A place whose tile follows the pointer. It tells of touches, taps and drags; what a drop means is for its owner to say.</summary>
public abstract class DraggableView : ContentHolderView, IPointerDownHandler, IPointerUpHandler, IPointerClickHandler, IDragHandler, IHoverHandler
{
    private const float LiftSeconds = 0.12f;
    private const float ReturnSeconds = 0.33f;

    /// <summary>A dropped tile waits that long for its new place before it goes back.</summary>
    private const float PatienceSeconds = 0.2f;

    private Routine? _lifting;
    private Routine? _returning;
    private Vector2 _grip;
    private Vector2 _start;
    private bool _isThresholdPassed;

    /// <summary>Measures drags: the table is 40 of its units high.</summary>
    public static ViewCamera Camera { get; } = new() { Size = 20 };

    public Action<DraggableView>? OnTouchListener { get; set; }

    public Action<DraggableView>? OnClickListener { get; set; }

    /// <summary>Called with the pointer's place, and whether the tile would be dropped there.</summary>
    public Action<DraggableView, Vector3, bool>? OnDragListener { get; set; }

    /// <summary>Called with whether the tile was dragged far enough.</summary>
    public Action<DraggableView, bool>? OnDragEndListener { get; set; }

    public Action<DraggableView, bool>? OnDragThresholdChangedListener { get; set; }

    /// <summary>Carries the holder while it is dragged.</summary>
    public Canvas DraggableContent { get; set; } = null!;

    /// <summary>The tile's scale in the world while it is held.</summary>
    public float HeldScale { get; set; } = 1;

    /// <summary>How far a drag must lead, in units of the camera.</summary>
    public float DragThreshold { get; set; } = 7;

    /// <summary>A failed drag that ends so near counts as a tap.</summary>
    public float DragToClickThreshold { get; set; } = 1;

    public AllowedDropDirection DropDirection { get; set; }

    public bool IsInteractable { get; private set; }

    public bool IsDragging { get; private set; }

    protected override bool IsHeld => IsDragging;

    /// <summary>Switches taps and drags. A drag that is under way then ends without a drop.</summary>
    public void SetInteractable(bool interactable) => IsInteractable = interactable;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!IsInteractable || IsDragging)
            return;
        LiftTo(0.3f);
        OnTouchListener?.Invoke(this);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!IsDragging)
            LiftTo(0);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable && !IsDragging)
            OnClickListener?.Invoke(this);
    }

    public void OnDragBegin(PointerEvent pointer)
    {
        if (!IsInteractable || IsDragging)
            return;
        StopContinuesAction(_returning);
        _start = Transform.ToLocal(pointer.PressPosition);
        _grip = Place - pointer.PressPosition;
        (IsDragging, _isThresholdPassed, DraggableContent.HasOwnOrder) = (true, false, true);
        LiftTo(1);
        OnDragStateChanged();
        OnDragThresholdChangedListener?.Invoke(this, false);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (!IsDragging)
            return;
        Place = KeepAboveBottom(pointer.Position + _grip);
        var passed = IsDragSuccessful(pointer.Position);
        OnDragListener?.Invoke(this, new(pointer.Position, 0), passed);
        if (passed == _isThresholdPassed)
            return;
        _isThresholdPassed = passed;
        OnDragThresholdChangedListener?.Invoke(this, passed);
    }

    public void OnDragEnd(PointerEvent pointer)
    {
        if (!IsDragging)
            return;
        var isDropped = IsInteractable && IsDragSuccessful(pointer.Position);
        var isTap = IsInteractable && !isDropped && Distance(pointer.Position) < DragToClickThreshold;
        EndDrag(isDropped || isTap ? PatienceSeconds : 0);
        OnDragEndListener?.Invoke(this, isDropped);
        if (isTap)
            OnClickListener?.Invoke(this);
    }

    public PointerShape PointerShapeAt(Vector2 position) => IsInteractable ? PointerShape.Hand : PointerShape.Arrow;

    /// <summary>A drag has begun or ended.</summary>
    protected virtual void OnDragStateChanged()
    {
    }

    /// <summary>The pointer's events stay away from a hidden tile, so its drag ends here.</summary>
    protected override void OnDisableView()
    {
        if (IsDragging)
            EndDrag(0);
    }

    protected static (Canvas Draggable, Transform Holder) CreateDraggable(SceneObject parent)
    {
        var draggable = new SceneObject("Draggable", parent);
        draggable.Transform.Center(DiceView.Width, DiceView.Height);
        return (draggable.Add<Canvas>(static canvas => canvas.SortOrder = BoardLayers.Held), CreateHolder(draggable));
    }

    private Vector2 Place
    {
        get => new(DraggableContent.Transform.WorldPosition.X, DraggableContent.Transform.WorldPosition.Y);
        set => DraggableContent.Transform.WorldPosition = new(value, 0);
    }

    private void EndDrag(float delay)
    {
        IsDragging = false;
        OnDragStateChanged();
        LiftTo(0);
        var from = DraggableContent.Transform.AnchoredPosition;
        _returning = StartContinuesAction(
            ReturnSeconds,
            delay,
            progress => DraggableContent.Transform.AnchoredPosition = from * (1 - Curve.EaseInOut.Evaluate(progress)),
            () => DraggableContent.HasOwnOrder = false);
    }

    /// <summary>Raises the tile from its place (0) into the hand (1).</summary>
    private void LiftTo(float lift)
    {
        if (Content is not { } dice)
            return;
        StopContinuesAction(_lifting);
        var (from, held) = (dice.Lift, HeldScale / (Transform.Parent?.WorldScale.X ?? 1));
        _lifting = StartContinuesAction(LiftSeconds, 0, progress =>
        {
            dice.Lift = from + (lift - from) * Curve.EaseInOut.Evaluate(progress);
            var scale = 1 + (held - 1) * dice.Lift;
            DraggableContent.Transform.LocalScale = new(scale, scale, 1);
        });
    }

    private bool IsDragSuccessful(Vector2 position)
    {
        var up = position.Y - Transform.ToWorld(_start).Y;
        return Distance(position) > DragThreshold && DropDirection switch
        {
            AllowedDropDirection.Up => up >= 0,
            AllowedDropDirection.Down => up <= 0,
            _ => true,
        };
    }

    private float Distance(Vector2 position) => Vector2.Distance(position, Transform.ToWorld(_start)) / Camera.UnitLength;

    private static Vector2 KeepAboveBottom(Vector2 place)
    {
        foreach (var area in DragRestrictionArea.DragRestrictionAreas)
        {
            if (area.RestrictionMode == DragRestrictionMode.Bottom)
                return place with { Y = Math.Max(place.Y, area.Transform.WorldPosition.Y) };
        }

        return place;
    }
}
