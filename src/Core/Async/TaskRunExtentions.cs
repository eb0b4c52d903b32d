using Kestrova.Engine;

namespace Kestrova.Core.Async;

/// <summary>Bounds the wait for a task by a time or by a cancellation; the task itself goes on.</summary>
public static class TaskRunExtentions
{
    private const ConfigureAwaitOptions Quietly = ConfigureAwaitOptions.ContinueOnCapturedContext | ConfigureAwaitOptions.SuppressThrowing;

    /// <summary>Completes when the task or the time ends, and never fails: look at the task to see which it was.</summary>
    public static async Task Timeout(this Task task, TimeSpan span)
    {
        using var rest = new CancellationTokenSource();
        await Task.WhenAny(task, Clock.Delay(span.TotalSeconds, rest.Token));
        rest.Cancel();
    }

    /// <summary>The same by the system's clock, for work that does not keep the game's time: that of other threads and of the network.</summary>
    public static async Task RealTimeout(this Task task, TimeSpan span) => await task.WaitAsync(span).ConfigureAwait(Quietly);

    /// <summary>Waits for the task's end, whatever its outcome; fails only when the token is cancelled.</summary>
    public static async Task RunWithToken(this Task task, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        await task.WaitAsync(token).ConfigureAwait(Quietly);
        if (!task.IsCompleted)
            token.ThrowIfCancellationRequested();
    }

    /// <summary>The task's own outcome, unless the token is cancelled first.</summary>
    public static async Task<T> RunWithToken<T>(this Task<T> task, CancellationToken token)
    {
        await ((Task)task).RunWithToken(token);
        token.ThrowIfCancellationRequested();
        return await task;
    }
}
