namespace Kestrova.Engine;

/// <summary>Work that the engine carries on with from frame to frame. A routine may wait for it.</summary>
public class AsyncOperation
{
    private Action<AsyncOperation>? _completed;

    public bool IsDone { get; private set; }

    public float Progress { get; protected set; }

    /// <summary>Why it failed, if it did.</summary>
    public Exception? Error { get; private set; }

    /// <summary>Raised once, on the main thread; a handler added afterwards is called at once.</summary>
    public event Action<AsyncOperation>? Completed
    {
        add
        {
            if (IsDone)
                Call(value);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    protected internal void Complete(Exception? error = null)
    {
        if (IsDone)
            return;
        (IsDone, Progress, Error) = (true, 1, error);

        var completed = _completed;
        _completed = null;
        Call(completed);
    }

    private void Call(Action<AsyncOperation>? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener(this);
            }
            catch (Exception exception)
            {
                // A listener's fault is neither the operation's nor the other listeners'.
                EngineLog.Error(exception);
            }
        }
    }
}
