namespace Kestrova.Nimbal.Core.Time;

/// <summary>The days and months by which records are kept.</summary>
public static class DateTimeExtentions
{
    public static int GetDaysInMonth(this DateTime dateTime) => DateTime.DaysInMonth(dateTime.Year, dateTime.Month);

    public static long GetTimestamp(this DateTime dateTime) => UnixTime.GetUnixTimestamp(dateTime);

    public static long GetMonthTimestamp(this DateTime dateTime) =>
        UnixTime.GetUnixTimestamp(new DateTime(dateTime.Year, dateTime.Month, 1));

    public static long GetDayTimestamp(this DateTime dateTime) => UnixTime.GetUnixTimestamp(dateTime.Date);
}
