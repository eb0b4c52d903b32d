/*
 * Scrolls a content transform by changing its AnchoredPosition, with its ends measured in the
 * viewport's space. A drag places the content at once, while the wheel only adds to a distance
 * still to go. OnUpdate does the timed work: it measures the speed while a drag lasts, and
 * otherwise Roll spends the wheel distance, lets the speed run out and pulls the content back from
 * past its ends. Drag, wheel and roll share Overshoot as their measure of the ends. Report
 * compares with the last reported state, so listeners hear only of changes.
 */
using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Moves its content behind a viewport: by drag with inertia and soft ends, by wheel, and by code.</summary>
public class ScrollArea : Component, IDragHandler, IPotentialDragHandler, IScrollHandler
{
    private const float WheelStep = 150;
    private const float StopSpeed = 12;

    private Vector2 _velocity;
    private Vector2 _wheelLeft;
    /// <summary>
    /// Taken once per drag, in the viewport's space. OnDrag works from this and _contentStart, not
    /// from the last event, so resistance does not add up from event to event.
    /// </summary>
    private Vector2 _dragStart;
    private Vector2 _contentStart;
    /// <summary>
    /// NaN equals nothing, so the first Report finds a change wherever the content lies.
    /// </summary>
    private (Vector2 Content, Vector2 Share) _reported = (new(float.NaN), default);
    private Vector2 _previous;
    private bool _isDragging;

    /// <summary>What the content is seen through; this object when none is set.</summary>
    public Transform? Viewport { get; set; }

    public Transform Content { get; set; } = null!;

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Lets the content be pulled past its ends, from where it comes back.</summary>
    public bool Elastic { get; set; } = true;

    public bool Inertia { get; set; } = true;

    /// <summary>Share of the speed that is left after a second of rolling out.</summary>
    public float DecelerationRate { get; set; } = 0.06f;

    /// <summary>Raised with the normalized position whenever it has changed.</summary>
    public event Action<Vector2>? Scrolled;

    public Vector2 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    public bool IsDragging => _isDragging;

    /// <summary>1 shows the content's top, 0 its bottom.</summary>
    public float VerticalPosition
    {
        get => Normalized(1);
        set => SetNormalized(1, value);
    }

    /// <summary>0 shows the content's left end, 1 its right end.</summary>
    public float HorizontalPosition
    {
        get => Normalized(0);
        set => SetNormalized(0, value);
    }

    private Transform View => Viewport ?? Transform;

    /// <summary>
    /// Clears only what is still to be moved. Content past its ends comes back even so, because
    /// Roll works that out from the position.
    /// </summary>
    public void StopMovement() => (_velocity, _wheelLeft) = (Vector2.Zero, Vector2.Zero);

    /// <summary>Brings content that lies past its ends back at once.</summary>
    public void MoveIntoView() => MoveTo(Content.AnchoredPosition - Overshoot(Vector2.Zero));

    public virtual void OnPotentialDrag(PointerEvent pointer) => StopMovement();

    public virtual void OnDragBegin(PointerEvent pointer)
    {
        _isDragging = true;
        _dragStart = View.ToLocal(pointer.Position);
        _contentStart = Content.AnchoredPosition;
        StopMovement();
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (!_isDragging)
            return;
        var moved = View.ToLocal(pointer.Position) - _dragStart;
        var position = _contentStart + new Vector2(Horizontal ? moved.X : 0, Vertical ? moved.Y : 0);
        // Overshoot expects a shift from where the content is now, not a position. Elastic content
        // loses only the part Resist returns; otherwise the whole overshoot is taken off and it
        // stops at the end.
        var overshoot = Overshoot(position - Content.AnchoredPosition);
        position -= Elastic ? new Vector2(Resist(overshoot.X, View.Size.X), Resist(overshoot.Y, View.Size.Y)) : overshoot;
        MoveTo(position);
    }

    public virtual void OnDragEnd(PointerEvent pointer) => _isDragging = false;

    public virtual void OnScroll(PointerEvent pointer)
    {
        // With y upward, a positive Scroll.Y moves the content down, towards its top. If only
        // Horizontal is on, both wheel axes add up to sideways movement.
        var steps = Vertical
            ? new Vector2(Horizontal ? pointer.Scroll.X : 0, -pointer.Scroll.Y)
            : new Vector2(Horizontal ? pointer.Scroll.X + pointer.Scroll.Y : 0, 0);
        _velocity = Vector2.Zero;
        _wheelLeft += steps * WheelStep;
    }

    protected virtual void OnScrolled()
    {
    }

    protected override void OnUpdate()
    {
        var seconds = Clock.UnscaledDeltaTime;
        if (Content is null || seconds <= 0)
            return;
        var position = Content.AnchoredPosition;
        if (_isDragging)
        {
            // Speed comes from the movement between updates, blended in so that one uneven frame
            // does not decide it: at 1/60 s about 23% of the new value counts. What is left when
            // the drag ends is what Roll starts with.
            var speed = (position - _previous) / seconds;
            _velocity = Inertia ? Vector2.Lerp(_velocity, speed, Math.Min(1, seconds * 14)) : Vector2.Zero;
        }
        else
        {
            Roll(seconds);
        }

        _previous = Content.AnchoredPosition;
        Report();
    }

    private void Roll(float seconds)
    {
        if (_wheelLeft != Vector2.Zero)
        {
            // Covers a share of the rest each frame, so the movement slows down: at 1/60 s, 150
            // units give a step of 40 and leave 110. Below 1 unit the remainder is dropped, or it
            // would shrink without ending.
            var step = _wheelLeft * Math.Min(1, seconds * 16);
            _wheelLeft = _wheelLeft.Length() < 1 ? Vector2.Zero : _wheelLeft - step;
            var aim = Content.AnchoredPosition + step;
            // Takes off the overshoot in full, even with Elastic on, so the wheel stops at the
            // ends.
            MoveTo(aim - Overshoot(step));
        }

        var overshoot = Overshoot(Vector2.Zero);
        if (overshoot == Vector2.Zero && _velocity == Vector2.Zero)
            return;
        var position = Content.AnchoredPosition;
        for (var axis = 0; axis < 2; axis++)
        {
            if (overshoot[axis] != 0)
            {
                var back = overshoot[axis] * Math.Min(1, seconds * 13);
                // The way back shrinks in proportion to what is left; under 0.6 units it is closed
                // in one go.
                position[axis] -= Math.Abs(overshoot[axis]) < 0.6f ? overshoot[axis] : back;
                _velocity[axis] = 0;
            }
            else
            {
                // The power makes the loss depend on time, not on the number of frames. At a rate
                // of 0.06 and 1/60 s, a speed of 1000 drops to about 954 and moves the content by
                // about 16.
                _velocity[axis] *= MathF.Pow(DecelerationRate, seconds);
                if (Math.Abs(_velocity[axis]) < StopSpeed)
                    _velocity[axis] = 0;
                position[axis] += _velocity[axis] * seconds;
            }
        }

        MoveTo(position);
        if (!Elastic)
            MoveIntoView();
    }

    private void MoveTo(Vector2 position)
    {
        if (position != Content.AnchoredPosition)
            Content.AnchoredPosition = position;
    }

    private void Report()
    {
        // Content that fits in keeps its share while it moves back to its place.
        var position = (Content.AnchoredPosition, Share: new Vector2(HorizontalPosition, VerticalPosition));
        if (position == _reported)
            return;
        // Stored before the listeners run: one that sets the same position again re-enters here
        // and finds no change, instead of going round without end.
        _reported = position;
        OnScrolled();
        Scrolled?.Invoke(position.Share);
    }

    /// <summary>Where the content lies in the viewport's space.</summary>
    private Rect ContentRect()
    {
        var bounds = Content.WorldRect;
        var corner = View.ToLocal(new(bounds.X, bounds.Y));
        var far = View.ToLocal(new(bounds.XMax, bounds.YMax));
        return new(corner.X, corner.Y, far.X - corner.X, far.Y - corner.Y);
    }

    /// <summary>How far the content, once moved, would lie past its ends. Content smaller than the viewport stays at the upper left.</summary>
    private Vector2 Overshoot(Vector2 moved)
    {
        var (content, view) = (ContentRect(), View.Rect);
        // The shift is added to viewport coordinates as it is, so AnchoredPosition must use the
        // same scale and directions. The result is signed and is subtracted to correct: a content
        // top 20 below the view's top gives -20, which moves the content up by 20. Differences
        // under 0.01 count as 0, so rounding does not keep Roll busy.
        var (left, right) = (content.XMin + moved.X - view.XMin, content.XMax + moved.X - view.XMax);
        var (top, bottom) = (content.YMax + moved.Y - view.YMax, content.YMin + moved.Y - view.YMin);
        var x = !Horizontal ? 0 : left > 0 || content.Width <= view.Width ? left : right < 0 ? right : 0;
        var y = !Vertical ? 0 : top < 0 || content.Height <= view.Height ? top : bottom > 0 ? bottom : 0;
        return new(Math.Abs(x) < 0.01f ? 0 : x, Math.Abs(y) < 0.01f ? 0 : y);
    }

    /// <summary>
    /// Returns the part of the overshoot to take away, not the part that stays. With 100 past the
    /// end and a room of 400 it returns about 52, leaving about 48; what stays approaches the room
    /// but does not reach it.
    /// </summary>
    private static float Resist(float overshoot, float room) =>
        overshoot - (1 - 1 / (Math.Abs(overshoot) * 0.55f / Math.Max(room, 1) + 1)) * room * Math.Sign(overshoot);

    private float Normalized(int axis)
    {
        if (Content is null)
            return axis == 0 ? 0 : 1;
        var (content, view) = (ContentRect(), View.Rect);
        var (hidden, before) = axis == 0
            ? (content.Width - view.Width, view.XMin - content.XMin)
            : (content.Height - view.Height, view.YMin - content.YMin);
        // Not clamped: content pulled past an end gives values below 0 or above 1. Content that
        // fits reports the upper left, which is also where Overshoot puts it.
        return hidden <= 0.01f ? (axis == 0 ? 0 : 1) : before / hidden;
    }

    private void SetNormalized(int axis, float value)
    {
        if (Content is null)
            return;
        var (content, view) = (ContentRect(), View.Rect);
        var hidden = axis == 0 ? content.Width - view.Width : content.Height - view.Height;
        if (hidden <= 0.01f)
            return;
        var before = axis == 0 ? view.XMin - content.XMin : view.YMin - content.YMin;
        var position = Content.AnchoredPosition;
        // Moving the content by d lowers the part before the view by d. With 600 hidden and 150
        // before, a value of 1 shifts by 150 - 600 = -450, which leaves 600 before.
        position[axis] += before - value * hidden;
        StopMovement();
        MoveTo(position);
        Report();
    }
}
