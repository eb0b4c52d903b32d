/*
 * Lets an await go on on the main thread: there the awaiter is already complete and the code runs
 * straight on, elsewhere MainThreadDispatcher queues the continuation for the behaviour's next
 * frame.
 */
using System.Runtime.CompilerServices;

namespace Kestrova.Engine.Tasks;

/// <summary>What <see cref="MainThreadDispatcher.SwitchToMainThread"/> gives to await.</summary>
public readonly struct SwitchToMainThreadAwaitable(CancellationToken token)
{
    public Awaiter GetAwaiter() => new(token);

    public readonly struct Awaiter(CancellationToken token) : INotifyCompletion
    {
        public bool IsCompleted => System.Environment.CurrentManagedThreadId == MainThreadDispatcher.MainThreadId;

        public void GetResult() => token.ThrowIfCancellationRequested();

        public void OnCompleted(Action continuation) => MainThreadDispatcher.CallOnUpdate(continuation);
    }
}
