using System.Diagnostics;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>
/// The time at a table that several windows show: that of the command which is being carried out, so that all copies count the same,
/// also one that was busy meanwhile or has come back.
/// </summary>
internal sealed class RoomGameClock : IGameClock
{
    private long _first;
    private long _heardAt;
    private TimeSpan _time;

    public float Time => (float)_time.TotalSeconds;

    public float TimeScale => Clock.TimeScale;

    public Task Wait(TimeSpan time) => Clock.Delay(time.TotalSeconds);

    /// <summary>Once the room is without its server, this device's own time goes on from there.</summary>
    public void Follow(RoomMessage message)
    {
        if (_first == 0)
            _first = message.Time;
        if (message.Time > 0)
            _time = TimeSpan.FromMilliseconds(message.Time - _first);
        else if (_heardAt > 0)
            _time += Stopwatch.GetElapsedTime(_heardAt);
        _heardAt = Stopwatch.GetTimestamp();
    }
}
