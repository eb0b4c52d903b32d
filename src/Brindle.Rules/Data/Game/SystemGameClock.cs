namespace Kestrova.Common.Data.Game;

/// <summary>The time at a table that no window shows.</summary>
/// <remarks>A table belongs to one thread at a time: a server runs each on an exclusive scheduler, to which waits return.</remarks>
public sealed class SystemGameClock(TimeProvider source) : IGameClock
{
    private readonly long _start = source.GetTimestamp();

    public SystemGameClock() : this(TimeProvider.System)
    {
    }

    public float Time => (float)source.GetElapsedTime(_start).TotalSeconds;

    public float TimeScale => 1;

    public Task Wait(TimeSpan time) => Task.Delay(time, source);
}
