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
    private TimeSpan _latest;
    private long _heardAt;

    /// <summary>Goes on by itself once the room is without its server.</summary>
    public float Time => (float)(_latest + (_heardAt == 0 ? TimeSpan.Zero : Stopwatch.GetElapsedTime(_heardAt))).TotalSeconds;

    public float TimeScale => Clock.TimeScale;

    public Task Wait(TimeSpan time) => Clock.Delay(time.TotalSeconds);

    public void Follow(RoomMessage message)
    {
        if (message.Time == 0)
            return;

        if (_first == 0)
            _first = message.Time;
        (_latest, _heardAt) = (TimeSpan.FromMilliseconds(message.Time - _first), Stopwatch.GetTimestamp());
    }
}
