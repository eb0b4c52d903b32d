using System.Collections.Concurrent;

namespace Kestrova.Engine;

/// <summary>The main thread's synchronization context: what is posted from anywhere runs at the start of the next frame.</summary>
public sealed class MainThread : SynchronizationContext
{
    private readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _posted = new();
    private readonly int _thread = Environment.CurrentManagedThreadId;

    /// <summary>Raised when something is posted, so that a sleeping host wakes up.</summary>
    internal Action? Posted { get; set; }

    /// <summary>The running game's. What is posted to that of a game that has ended never runs.</summary>
    public static MainThread? Instance { get; private set; }

    public static bool IsCurrent => Instance is { } main && Environment.CurrentManagedThreadId == main._thread;

    public static void Post(Action action) =>
        (Instance ?? throw new InvalidOperationException("No game is running.")).Post(static call => ((Action)call!)(), action);

    public override void Post(SendOrPostCallback d, object? state)
    {
        _posted.Enqueue((d, state));
        // On the main thread itself the next frame comes anyway.
        if (Environment.CurrentManagedThreadId != _thread)
            Posted?.Invoke();
    }

    public override void Send(SendOrPostCallback d, object? state)
    {
        if (Environment.CurrentManagedThreadId == _thread)
        {
            d(state);
            return;
        }

        using var done = new ManualResetEventSlim();
        Post(_ =>
        {
            try
            {
                d(state);
            }
            finally
            {
                done.Set();
            }
        }, null);
        done.Wait();
    }

    public override SynchronizationContext CreateCopy() => this;

    internal static MainThread Install()
    {
        Instance = new MainThread();
        SetSynchronizationContext(Instance);
        return Instance;
    }

    internal static void Uninstall()
    {
        if (Current == Instance)
            SetSynchronizationContext(null);
        Instance?.Posted = null;
        Instance = null;
    }

    /// <summary>Runs what was waiting when the frame began; what that posts in turn waits for the next frame.</summary>
    internal void RunPosted()
    {
        for (var left = _posted.Count; left > 0 && _posted.TryDequeue(out var item); left--)
        {
            try
            {
                item.Call(item.State);
            }
            catch (Exception exception)
            {
                EngineLog.Error(exception);
            }
        }
    }
}
