/*
 * Queues keys, typed text and pointer actions as they arrive, and delivers them when Dispatch
 * runs: keys, then text, then pointer actions in their order. A key goes to the captor if there is
 * one, otherwise to the list that WentDown reads until EndFrame clears it. Down, Move and Up share
 * the press state, which decides whether a press may end as a click or becomes a drag. Owner
 * climbs from the hit object towards the root to find who handles an event, and Guard runs the
 * handler.
 */
using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Keys of this frame, and the pointer's way to the topmost thing that it hits.</summary>
public static class Input
{
    /// <summary>Reference units that a press may move before it becomes a drag.</summary>
    public const float DragThreshold = 14;

    private static readonly List<Key> s_keysDown = [];
    private static readonly List<Key> s_nextKeys = [];
    private static readonly Queue<(PointerAction Action, Vector2 Position, Vector2 Scroll)> s_queue = new();
    /// <summary>
    /// Reused for every event, so a handler that needs a value later must copy it instead of
    /// keeping the object.
    /// </summary>
    private static readonly PointerEvent s_pointer = new();

    private static SceneObject? s_pressed;
    /// <summary>
    /// Set to null when a drag begins, which is what keeps the release from also clicking.
    /// </summary>
    private static SceneObject? s_clickable;
    private static IDragHandler? s_dragged;
    private static bool s_isDragging;
    private static Action<Key>? s_keyCaptor;
    private static string s_typed = "";
    private static double s_lastActionTime;

    internal enum PointerAction
    {
        Down,
        Move,
        Up,
        Scroll,
    }

    public static bool IsPointerDown { get; private set; }

    /// <summary>For how long the player has neither moved the pointer nor touched a key. What moves only for him can rest then.</summary>
    public static double QuietSeconds => Clock.RealTime - s_lastActionTime;

    /// <summary>The field that has the keyboard. Meanwhile Escape is the only key for anybody else.</summary>
    internal static TextField? Typing
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            GameHost.Current?.SetTyping(value is not null);
        }
    }

    /// <summary>Whether the key went down in this frame.</summary>
    public static bool WentDown(Key key) => s_keysDown.Contains(key);

    /// <summary>Hands every key to the receiver, and to nobody else, until the returned handle is disposed. For what covers the whole game.</summary>
    public static IDisposable CaptureKeys(Action<Key> receiver)
    {
        s_keyCaptor = receiver;
        return new KeyCapture(receiver);
    }

    internal static void Press(Key key) => s_nextKeys.Add(key);

    /// <summary>Passes on what was typed, with the editing keys as control characters.</summary>
    internal static void Type(string text) => s_typed += text;

    internal static void Point(PointerAction action, Vector2 position, Vector2 scroll = default) => s_queue.Enqueue((action, position, scroll));

    /// <summary>Delivers everything that has happened since the last frame.</summary>
    internal static void Dispatch()
    {
        if (s_queue.Count + s_nextKeys.Count + s_typed.Length > 0)
            s_lastActionTime = Clock.RealTime;
        // Keys go first: a click in the same batch that focuses a field affects only the keys of a
        // later Dispatch.
        DispatchKeys();
        while (s_queue.TryDequeue(out var item))
        {
            s_pointer.Delta = item.Position - s_pointer.Position;
            s_pointer.Position = item.Position;
            s_pointer.Scroll = item.Scroll;
            switch (item.Action)
            {
                case PointerAction.Down: Down(); break;
                case PointerAction.Move: Move(); break;
                case PointerAction.Up: Up(); break;
                case PointerAction.Scroll: Call<IScrollHandler>(Layers.Hit(item.Position)?.Object, static (handler, pointer) => handler.OnScroll(pointer)); break;
            }
        }
    }

    internal static void EndFrame() => s_keysDown.Clear();

    /// <summary>
    /// Drops a press in progress without OnPointerUp or OnDragEnd reaching its handlers.
    /// </summary>
    internal static void Reset()
    {
        s_keysDown.Clear();
        s_nextKeys.Clear();
        s_queue.Clear();
        (s_pressed, s_clickable, s_dragged, s_isDragging, IsPointerDown) = (null, null, null, false, false);
        (s_keyCaptor, Typing, s_typed, s_lastActionTime) = (null, null, "", 0);
        Hover.Reset();
    }

    /// <summary>Whether no group above switches the object off.</summary>
    public static bool IsInteractable(SceneObject item)
    {
        for (var at = item; at is not null; at = at.Parent)
        {
            if (at.Group is { Enabled: true, Interactable: false })
                return false;
        }

        return true;
    }

    private static void DispatchKeys()
    {
        foreach (var key in s_nextKeys)
        {
            // Looked up again for each key: if the receiver disposes its handle on the first of
            // two keys, the second takes the normal way.
            if (s_keyCaptor is not null)
                Guard(s_keyCaptor, (receiver, _) => receiver(key));
            else if (Typing is null || key == Key.Escape)
                s_keysDown.Add(key);
        }

        s_nextKeys.Clear();
        if (s_typed.Length > 0)
            DispatchTyped();
    }

    private static void DispatchTyped()
    {
        var typed = s_typed;
        // Emptied before delivery, so text added by the receiver waits for the next Dispatch.
        s_typed = "";
        if (Typing is not null)
            Guard(Typing, (field, _) => field.Receive(typed));
    }

    private static void Down()
    {
        // A second press without a release ends the first one, so its handler still gets
        // OnPointerUp.
        if (IsPointerDown)
            Up();
        IsPointerDown = true;
        var hit = Layers.Hit(s_pointer.Position)?.Object;
        s_pointer.PressPosition = s_pointer.Position;
        s_pointer.Target = hit;
        s_pressed = Call<IPointerDownHandler>(hit, static (handler, pointer) => handler.OnPointerDown(pointer));
        // The owners are searched separately and may differ: a button inside a draggable list
        // takes the press and the click, the list the drag.
        s_clickable = Owner<IPointerClickHandler>(hit);
        s_dragged = Owner<IDragHandler>(hit)?.Get<IDragHandler>();
        Call<IPotentialDragHandler>(hit, static (handler, pointer) => handler.OnPotentialDrag(pointer));
    }

    private static void Move()
    {
        if (!IsPointerDown)
            Hover.MoveTo(s_pointer.Position);
        if (!IsPointerDown || s_dragged is not Component { IsActiveAndEnabled: true })
            return;
        if (!s_isDragging)
        {
            // Measured from where the press began, not from the last event: moves of 10 and 5
            // units in one direction add up to 15 and begin the drag. That same event then also
            // goes to OnDrag.
            if (Vector2.Distance(s_pointer.Position, s_pointer.PressPosition) < DragThreshold)
                return;
            s_isDragging = true;
            s_clickable = null;
            Guard(s_dragged, static (handler, pointer) => handler.OnDragBegin(pointer));
        }

        Guard(s_dragged, static (handler, pointer) => handler.OnDrag(pointer));
    }

    private static void Up()
    {
        if (!IsPointerDown)
            return;
        IsPointerDown = false;
        // Taken out and cleared first, so the handlers called below already find no press in
        // progress. A drag handler counts only if the drag had begun.
        var (pressed, clickable, dragged) = (s_pressed, s_clickable, s_isDragging ? s_dragged : null);
        (s_pressed, s_clickable, s_dragged, s_isDragging) = (null, null, null, false);

        var hit = Layers.Hit(s_pointer.Position)?.Object;
        s_pointer.Target = hit;
        var raised = pressed is { IsDestroyed: false } ? pressed : clickable;
        if (raised is { IsDestroyed: false })
            Call<IPointerUpHandler>(raised, static (handler, pointer) => handler.OnPointerUp(pointer));
        if (dragged is Component { IsDestroyed: false })
            Guard(dragged, static (handler, pointer) => handler.OnDragEnd(pointer));
        // Owners are compared, not hit objects: pressing a button's label and releasing on its
        // icon still clicks. Activity is checked this late because OnPointerUp or OnDragEnd may
        // have switched the object off.
        if (clickable is { IsActiveInHierarchy: true } && Owner<IPointerClickHandler>(hit) == clickable)
            Call<IPointerClickHandler>(clickable, static (handler, pointer) => handler.OnPointerClick(pointer));
    }

    /// <summary>The nearest object, from the given one upward, that handles such events.</summary>
    internal static SceneObject? Owner<T>(SceneObject? from) where T : class
    {
        for (var at = from; at is not null; at = at.Parent)
        {
            if (at.Get<T>() is Component { IsActiveAndEnabled: true })
                return at;
        }

        return null;
    }

    /// <summary>
    /// Calls every active handler of that kind on the nearest owner, and none further up. Returns
    /// that owner, or null if there is none.
    /// </summary>
    private static SceneObject? Call<T>(SceneObject? from, Action<T, PointerEvent> call) where T : class
    {
        var owner = Owner<T>(from);
        if (owner is null)
            return null;
        for (var i = 0; i < owner.Components.Count; i++)
        {
            if (owner.Components[i] is T handler && owner.Components[i].IsActiveAndEnabled)
                Guard(handler, call);
        }

        return owner;
    }

    /// <summary>
    /// An exception from one handler is logged, and the rest of the queue is still delivered.
    /// </summary>
    private static void Guard<T>(T handler, Action<T, PointerEvent> call)
    {
        try
        {
            call(handler, s_pointer);
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
        }
    }

    private sealed class KeyCapture(Action<Key> receiver) : IDisposable
    {
        public void Dispose()
        {
            // A later CaptureKeys may have replaced this receiver; an older handle must not end
            // the newer capture.
            if (s_keyCaptor == receiver)
                s_keyCaptor = null;
        }
    }
}
