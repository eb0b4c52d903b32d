using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests;

/// <summary>The clock on the player's wall, which the tests set as they like.</summary>
internal sealed class PlayerClock : TimeProvider, IDisposable
{
    private DateTime _now;

    public PlayerClock(string now)
    {
        Set(now);
        WallClock.Source = this;
    }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public void Set(string now) => _now = DateTime.Parse(now, CultureInfo.InvariantCulture);

    public override DateTimeOffset GetUtcNow() => new(_now, TimeSpan.Zero);

    public void Dispose() => WallClock.Source = System;
}
