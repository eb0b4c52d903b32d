/*
 * Makes AsyncOperation awaitable: GetAwaiter wraps the operation, and an await subscribes to
 * Completed only when IsCompleted is still false.
 */
using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Core.Async;

/// <summary>Lets code await the engine's operations.</summary>
public static class AsyncExtensions
{
    public static AsyncOperationAwaiter GetAwaiter(this AsyncOperation operation) => new(operation);
}

/// <summary>Resumes the awaiting code when an engine operation completes.</summary>
public class AsyncOperationAwaiter(AsyncOperation asyncOp) : INotifyCompletion
{
    private readonly AsyncOperation _asyncOp = asyncOp ?? throw new ArgumentNullException(nameof(asyncOp));

    public bool IsCompleted => _asyncOp.IsDone;

    public void GetResult()
    {
    }

    public void OnCompleted(Action continuation)
    {
        _asyncOp.Completed += Resume;

        void Resume(AsyncOperation operation)
        {
            // Unsubscribes before the continuation runs, so one await resumes only once even if
            // Completed is raised again.
            operation.Completed -= Resume;
            continuation();
        }
    }
}
