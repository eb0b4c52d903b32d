namespace Kestrova.Engine;

/// <summary>The game's time, moved on once a frame by the host. Nothing else reads the system's clock to animate.</summary>
public static class Clock
{
    private static readonly List<Wait> s_delays = [];
    private static readonly HashSet<object> s_holders = [];
    private static float s_timeScale = 1;

    /// <summary>Scaled seconds since the previous frame.</summary>
    public static float DeltaTime { get; private set; }

    /// <summary>Real seconds since the previous frame.</summary>
    public static float UnscaledDeltaTime { get; private set; }

    /// <summary>Scaled seconds since the game started.</summary>
    public static double Time { get; private set; }

    /// <summary>Real seconds since the game started, as the host counts them.</summary>
    public static double RealTime { get; private set; }

    public static long FrameCount { get; private set; }

    /// <summary>How fast scaled time passes; 0 freezes every animation, and so does whoever holds the clock.</summary>
    public static float TimeScale
    {
        get => s_holders.Count == 0 ? s_timeScale : 0;
        set => s_timeScale = value;
    }

    /// <summary>Scaled time stands still until everybody who holds it has let go.</summary>
    public static void Hold(object holder, bool held)
    {
        if (held)
            s_holders.Add(holder);
        else
            s_holders.Remove(holder);
    }

    /// <summary>A task that completes on the main thread once that much real time has passed. With the game it is cancelled.</summary>
    public static Task Delay(double seconds, CancellationToken cancellation = default)
    {
        if (cancellation.IsCancellationRequested)
            return Task.FromCanceled(cancellation);

        var done = new TaskCompletionSource();
        var registration = cancellation.CanBeCanceled ? cancellation.Register(() => done.TrySetCanceled(cancellation)) : default;
        lock (s_delays)
            s_delays.Add(new(RealTime + seconds, done, registration));
        return done.Task;
    }

    internal static void Advance(double seconds)
    {
        UnscaledDeltaTime = (float)seconds;
        DeltaTime = UnscaledDeltaTime * TimeScale;
        RealTime += seconds;
        Time += DeltaTime;
        FrameCount++;
        if (s_delays.Count > 0)
            CompleteDelays();
    }

    internal static void Reset()
    {
        (DeltaTime, UnscaledDeltaTime, Time, RealTime, FrameCount, TimeScale) = (0, 0, 0, 0, 0, 1);
        s_holders.Clear();
        CancelDelays();
    }

    /// <summary>Nobody will move their time on any more.</summary>
    internal static void CancelDelays()
    {
        List<Wait> delays;
        lock (s_delays)
        {
            delays = [.. s_delays];
            s_delays.Clear();
        }

        foreach (var wait in delays)
        {
            wait.Cancellation.Dispose();
            wait.Done.TrySetCanceled();
        }
    }

    /// <summary>Ends the delays that are over. What goes on after one may ask for another, which waits at least a frame.</summary>
    private static void CompleteDelays()
    {
        var at = 0;
        for (var left = s_delays.Count; left > 0; left--)
        {
            Wait wait;
            lock (s_delays)
            {
                if (at >= s_delays.Count)
                    return;
                wait = s_delays[at];
                if (wait.Due > RealTime && !wait.Done.Task.IsCompleted)
                {
                    at++;
                    continue;
                }

                s_delays.RemoveAt(at);
            }

            wait.Cancellation.Dispose();
            wait.Done.TrySetResult();
        }
    }

    private sealed record Wait(double Due, TaskCompletionSource Done, CancellationTokenRegistration Cancellation);
}
