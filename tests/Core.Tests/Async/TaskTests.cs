/*
 * Checks the task helpers: waiting with a token, timeouts, the releasable token source, awaiting
 * engine operations and forgotten tasks. Tests that depend on time or the engine drive a
 * HeadlessHost by hand with Step, so completion is checked after a known amount of engine time.
 * The others control completion through a TaskCompletionSource or use tasks that have already
 * ended.
 */
using Kestrova.Core.Async;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Async;

public sealed class TaskTests
{
    [Fact]
    public async Task Only_the_typed_wait_passes_the_tasks_failure_on()
    {
        var failed = Task.FromException<int>(new FormatException());

        // The cast selects the overload for the plain Task, which swallows the FormatException;
        // the typed overload on the next line rethrows it.
        await ((Task)failed).RunWithToken(CancellationToken.None);
        await Assert.ThrowsAsync<FormatException>(() => failed.RunWithToken(CancellationToken.None));
        Assert.Equal(5, await Task.FromResult(5).RunWithToken(CancellationToken.None));
    }

    [Fact]
    public async Task Cancelling_ends_the_wait_but_not_the_task()
    {
        using var cancelled = new CancellationTokenSource();
        var running = new TaskCompletionSource<int>();
        var wait = running.Task.RunWithToken(cancelled.Token);
        Assert.False(wait.IsCompleted);

        await cancelled.CancelAsync();

        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => wait);
        // A token that is already cancelled wins even over a task that has completed.
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => Task.CompletedTask.RunWithToken(cancelled.Token));
        Assert.False(running.Task.IsCompleted);
        // The task is still pending, so GetResult gives back the fallback 7 instead of blocking.
        Assert.Equal(7, running.Task.GetResult(7));
    }

    [Fact]
    public void A_timeout_ends_with_the_task_or_with_the_time()
    {
        using var host = new HeadlessHost(100, 100);
        var running = new TaskCompletionSource();
        var inTime = running.Task.Timeout(TimeSpan.FromSeconds(1));
        var late = new TaskCompletionSource().Task.Timeout(TimeSpan.FromSeconds(1));

        // After 0.7 s in all, the first wait has ended with its task, and successfully despite the
        // task's exception, while the other still waits. The later steps bring the time to 1.3 s,
        // past the limit of one second.
        host.Step(0.5f);
        running.SetException(new FormatException());
        host.Step(0.1f).Step(0.1f);
        Assert.Equal((true, false), (inTime.IsCompletedSuccessfully, late.IsCompleted));
        host.Step(0.5f).Step(0.1f);
        Assert.True(late.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_released_source_refuses_its_token_and_has_cancelled_the_linked_ones()
    {
        var source = new DisposableCancellationTokenSource();
        var linked = source.CreateLinkedTokenSource();

        source.Release();
        // A second Release and a Cancel after it must both pass without an exception; only reading
        // the token is refused.
        source.Release();
        source.Cancel();

        Assert.True(linked.Token.IsCancellationRequested);
        Assert.Equal("original", Assert.Throws<ObjectDisposedException>(() => source.Token).ObjectName);
    }

    [Fact]
    public void An_engine_operation_can_be_awaited()
    {
        SceneLoader.Register("awaited", _ => { });
        using var host = new HeadlessHost(100, 100);
        var done = Load();
        host.Step();
        Assert.True(done.IsCompletedSuccessfully);

        static async Task Load() => await SceneLoader.Load("awaited");
    }

    [Fact]
    public void The_log_hears_the_error_of_a_forgotten_task_but_no_cancellation()
    {
        var failing = new TaskCompletionSource();
        List<string> log = [];
        EngineLog.Written += Note;
        try
        {
            // Forgotten while still pending, so its error arrives later through SetException,
            // whereas the "late" task has already failed when Forget is called. Both errors must
            // be in the log by the time the calls return.
            failing.Task.Forget();
            Task.FromCanceled(new CancellationToken(canceled: true)).Forget();
            Task.FromException(new OperationCanceledException()).Forget();
            Assert.Empty(log);

            failing.SetException(new FormatException("torn"));
            Task.FromException(new FormatException("late")).Forget();
        }
        finally
        {
            // Written is a static event, so a handler left on it would go on hearing the log of
            // later tests.
            EngineLog.Written -= Note;
        }

        Assert.Collection(log, static line => Assert.Contains("torn", line), static line => Assert.Contains("late", line));

        void Note(LogLevel level, string line)
        {
            if (level == LogLevel.Error)
                log.Add(line);
        }
    }
}
