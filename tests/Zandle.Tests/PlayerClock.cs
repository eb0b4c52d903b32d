using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Zandle.Tests;

/// <summary>The clock on the player's wall, which the tests set as they like.</summary>
internal sealed class PlayerClock : TimeProvider, IDisposable
{
    private DateTimeOffset _now;

    public PlayerClock(string now)
    {
        Set(now);
        WallClock.Source = this;
    }

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("there", _now.Offset, "there", "there");

    /// <param name="now">The date and time where the player is.</param>
    /// <param name="offset">By how many hours the clocks there are ahead of UTC.</param>
    public void Set(string now, double offset = 0) => _now = new(DateTime.Parse(now, CultureInfo.InvariantCulture), TimeSpan.FromHours(offset));

    public override DateTimeOffset GetUtcNow() => _now.ToUniversalTime();

    public void Dispose() => WallClock.Source = System;
}
