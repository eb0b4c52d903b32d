/*
 * Makes a transition awaitable: getting the awaiter runs the operation, and its completion event
 * resumes the waiting code.
 */
using System.Runtime.CompilerServices;

namespace Kestrova.Core.Animations;

/// <summary>Lets code await a transition, which starts it.</summary>
public static class TransitionOperationExtensions
{
    public static TransitionOperationAwaiter GetAwaiter(this TransitionOperation operation)
    {
        operation.Run();
        return new(operation);
    }
}

/// <summary>Resumes the awaiting code when the transition completes.</summary>
public sealed class TransitionOperationAwaiter(TransitionOperation asyncOp) : INotifyCompletion
{
    private Action? _continuation;

    public bool IsCompleted => asyncOp.IsCompleted;

    public void OnCompleted(Action continuation)
    {
        // Stored before subscribing, because an operation that has already completed calls Resume
        // during the subscription itself.
        _continuation = continuation;
        asyncOp.OnCompleted += Resume;
    }

    public void GetResult()
    {
    }

    private void Resume(TransitionOperation operation)
    {
        // Complete raises the event on each call, so staying subscribed could resume the same code
        // twice.
        operation.OnCompleted -= Resume;
        _continuation?.Invoke();
    }
}
