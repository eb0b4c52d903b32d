using System.Runtime.CompilerServices;
using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Threading;

/// <summary>What an await on <see cref="MainThreadDispatcher.SwitchToMainThread"/> waits for. It never comes once the game has ended.</summary>
public readonly struct SwitchToMainThreadAwaitable(MainThread mainThread)
{
    public Awaiter GetAwaiter() => new(mainThread);

    public readonly struct Awaiter(MainThread mainThread) : INotifyCompletion
    {
        public bool IsCompleted => MainThread.Instance == mainThread && MainThread.IsCurrent;

        public void GetResult()
        {
        }

        public void OnCompleted(Action continuation) => mainThread.Post(static call => ((Action)call!)(), continuation);
    }
}
