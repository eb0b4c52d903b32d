using System.Collections;

namespace Kestrova.Engine;

/// <summary>
/// A piece of behaviour on a scene object. Its hooks run in this order: created (when the object is first active),
/// enabled, started (before its first frame), updated once a frame, disabled, destroyed.
/// </summary>
public abstract class Component
{
    private bool _enabled = true;

    /// <summary>The object that carries this component; absent only inside the constructor.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public bool IsDestroyed { get; private set; }

    /// <summary>Switches this one component on or off; its object stays as it is.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            Changed(layout: true);
            if (Object is { IsActiveInHierarchy: true })
                Activate();
        }
    }

    public bool IsActiveAndEnabled => _enabled && !IsDestroyed && Object.IsActiveInHierarchy;

    internal bool IsCreated { get; private set; }

    internal bool IsStarted { get; private set; }

    internal bool IsRunning { get; private set; }

    internal bool WaitsToStart { get; set; }

    internal bool IsUpdating { get; set; }

    /// <summary>Starts a step sequence that stops when this component's object is deactivated or destroyed. Its first step runs at once.</summary>
    public Routine StartRoutine(IEnumerator steps) => World.Start(this, steps);

    public static void StopRoutine(Routine? routine) => routine?.Stop();

    protected virtual void OnCreated()
    {
    }

    protected virtual void OnEnabled()
    {
    }

    protected virtual void OnStarted()
    {
    }

    protected virtual void OnUpdate()
    {
    }

    protected virtual void OnDisabled()
    {
    }

    protected virtual void OnDestroyed()
    {
    }

    /// <summary>The object's rectangle has another size than at the last layout.</summary>
    protected virtual void OnRectChanged()
    {
    }

    /// <summary>The window gained or lost the focus.</summary>
    protected virtual void OnFocusChanged(bool focused)
    {
    }

    /// <summary>The game was paused (the window was hidden or minimised) or came back.</summary>
    protected virtual void OnPauseChanged(bool paused)
    {
    }

    /// <summary>Has the next frame drawn, and laid out before if need be, unless the object is hidden or still being built.</summary>
    private protected void Changed(bool layout) => Object?.Changed(layout);

    /// <summary>Brings the running state in line with the object's and this component's flags, calling the hooks that are due.</summary>
    internal void Activate()
    {
        var mustRun = _enabled && !IsDestroyed && Object.IsActiveInHierarchy;
        if (Object.IsActiveInHierarchy && !IsCreated && !IsDestroyed)
        {
            IsCreated = true;
            Guard(static self => self.OnCreated());
            mustRun = _enabled && !IsDestroyed && Object.IsActiveInHierarchy;
        }

        if (mustRun == IsRunning)
            return;
        IsRunning = mustRun;
        if (mustRun)
        {
            World.Register(this);
            Guard(static self => self.OnEnabled());
        }
        else
        {
            Guard(static self => self.OnDisabled());
        }
    }

    internal void Start()
    {
        IsStarted = true;
        Guard(static self => self.OnStarted());
    }

    internal void Update() => Guard(static self => self.OnUpdate());

    internal void LayOut(bool horizontal) =>
        Guard(horizontal ? static self => ((ILayoutController)self).LayOutHorizontally() : static self => ((ILayoutController)self).LayOutVertically());

    internal void NotifyRect() => Guard(static self => self.OnRectChanged());

    internal void NotifyFocus(bool focused) => Guard(focused ? static self => self.OnFocusChanged(true) : static self => self.OnFocusChanged(false));

    internal void NotifyPause(bool paused) => Guard(paused ? static self => self.OnPauseChanged(true) : static self => self.OnPauseChanged(false));

    internal void Destroy()
    {
        if (IsDestroyed)
            return;
        if (IsRunning)
        {
            IsRunning = false;
            Guard(static self => self.OnDisabled());
        }

        IsDestroyed = true;
        Clock.Hold(this, held: false); // it can no longer let go by itself
        if (IsCreated)
            Guard(static self => self.OnDestroyed());
    }

    /// <summary>One component's fault is logged and stops nobody else.</summary>
    private void Guard(Action<Component> hook)
    {
        try
        {
            hook(this);
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception);
        }
    }
}
