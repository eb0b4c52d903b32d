using Kestrova.Engine;

namespace Kestrova.Common.Data.Game.Rooms;

/// <summary>The time at a table that a window shows.</summary>
internal sealed class FrameGameClock : IGameClock
{
    public float Time => (float)Clock.Time;

    public float TimeScale => Clock.TimeScale;

    public Task Wait(TimeSpan time) => Clock.Delay(time.TotalSeconds);
}
