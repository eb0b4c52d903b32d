namespace Kestrova.Brindle.Server.Tests;

/// <summary>A server's clock that goes on when the test says so. It starts on a Wednesday, the 10th of June 2026, at noon.</summary>
public sealed class TravellingClock : TimeProvider
{
    private DateTimeOffset _now = new(2026, 6, 10, 12, 0, 0, TimeSpan.Zero);

    private TimeSpan _passed;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => _now;

    public override long GetTimestamp() => _passed.Ticks;

    public void Wait(TimeSpan time)
    {
        _now += time;
        _passed += time;
    }

    /// <summary>Sets another date, as an administrator or a time server would.</summary>
    public void Jump(TimeSpan time) => _now += time;
}
