using Kestrova.Engine;

namespace Kestrova.Nimbal.Core.Time;

/// <summary>Whole seconds since 1970-01-01, the form in which all records keep times.</summary>
public static class UnixTime
{
    public static long GetUnixTimestamp() => GetUnixTimestamp(WallClock.UtcNow);

    /// <summary>Takes the clock value as it stands: whether it is local or UTC does not matter.</summary>
    public static long GetUnixTimestamp(DateTime dateTime) =>
        (dateTime.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    public static DateTime GetDateTime(long timestamp) => DateTime.UnixEpoch.AddSeconds(timestamp);
}
