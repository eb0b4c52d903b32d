using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Threading;

/// <summary>What an await on <see cref="MainThreadDispatcher.SwitchToMainThread"/> waits for.</summary>
public readonly struct SwitchToMainThreadAwaitable
{
    public Awaiter GetAwaiter() => default;

    public readonly struct Awaiter : INotifyCompletion
    {
        public bool IsCompleted
        {
            get
            {
                MainThreadDispatcher.CheckMainThread();
                return MainThread.IsCurrent;
            }
        }

        public void GetResult()
        {
        }

        public void OnCompleted(Action continuation) => MainThreadDispatcher.CallOnUpdate(continuation);
    }
}
