namespace Kestrova.Zandle.Tests.DailyChallenges;

/// <summary>The clock of a player who moves between time zones.</summary>
internal sealed class Traveller : TimeProvider
{
    private TimeSpan _offset;
    private DateTimeOffset _now;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("there", _offset, "there", "there");

    public override DateTimeOffset GetUtcNow() => _now.ToUniversalTime();

    /// <param name="now">The date and time there.</param>
    public void GoTo(double offsetInHours, DateTime now)
    {
        _offset = TimeSpan.FromHours(offsetInHours);
        _now = new(DateTime.SpecifyKind(now, DateTimeKind.Unspecified), _offset);
    }
}
