namespace Kestrova.Engine;

/// <summary>The date and time that the player sees on the wall. Whatever depends on the day asks here, so that tests can travel.</summary>
public static class WallClock
{
    /// <summary>Where the time, and the player's time zone, come from.</summary>
    public static TimeProvider Source { get; set; } = TimeProvider.System;

    public static DateTime UtcNow => Source.GetUtcNow().UtcDateTime;

    /// <summary>In the player's time zone.</summary>
    public static DateTime Now => Source.GetLocalNow().DateTime;

    /// <summary>What the player's clock showed at a moment of UTC.</summary>
    public static DateTime ToPlayersTime(DateTime utc) =>
        TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Source.LocalTimeZone);
}
