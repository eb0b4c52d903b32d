/*
 * Wait hands out a task that only Advance completes, once Time, which begins at 0, has reached its
 * end.
 */
using Kestrova.Common.Data.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

/// <summary>A clock that stands until the test moves it on.</summary>
internal sealed class TestClock : IGameClock
{
    private readonly List<(float At, TaskCompletionSource Done)> _waits = [];

    public float Time { get; private set; }

    public float TimeScale { get; set; } = 1;

    public TimeSpan LastWait { get; private set; }

    public Task Wait(TimeSpan time)
    {
        LastWait = time;
        var done = new TaskCompletionSource();
        _waits.Add((Time + (float)time.TotalSeconds, done));
        return done.Task;
    }

    public void Advance(float seconds)
    {
        Time += seconds;
        // FindAll makes a list of its own: SetResult may run the waiting code at once, and that
        // code may call Wait again.
        foreach (var wait in _waits.FindAll(wait => wait.At <= Time))
        {
            _waits.Remove(wait);
            wait.Done.SetResult();
        }
    }
}
