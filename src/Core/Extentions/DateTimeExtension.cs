namespace Kestrova.Core.Extentions;

/// <summary>Converts between dates and Unix seconds.</summary>
public static class DateTimeExtension
{
    /// <summary>The clock value that many seconds after 1970 began, without a time zone.</summary>
    public static DateTime ToDateTime(this long timestamp) => new DateTime(1970, 1, 1).AddTicks(checked(timestamp * TimeSpan.TicksPerSecond));

    /// <summary>Whole seconds from the beginning of 1970 to the date's clock value, whatever its time zone.</summary>
    public static long ToUnixTimestamp(this DateTime date) => (date.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;
}
