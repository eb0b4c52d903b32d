using System.Globalization;
using Kestrova.Core.Localizations;

namespace Kestrova.Core.Extentions;

/// <summary>Converts between dates and Unix seconds, and writes months and remaining times for the player.</summary>
public static class DateTimeExtension
{
    private static readonly StringId[] s_months =
    [
        StringId.JanuaryMonth, StringId.FebruaryMonth, StringId.MarchMonth, StringId.AprilMonth,
        StringId.MayMonth, StringId.JuneMonth, StringId.JulyMonth, StringId.AugustMonth,
        StringId.SeptemberMonth, StringId.OctoberMonth, StringId.NovemberMonth, StringId.DecemberMonth,
    ];

    private static readonly StringId[] s_monthsWithDay =
    [
        StringId.JanuaryMonthWithDay, StringId.FebruaryMonthWithDay, StringId.MarchMonthWithDay, StringId.AprilMonthWithDay,
        StringId.MayMonthWithDay, StringId.JuneMonthWithDay, StringId.JulyMonthWithDay, StringId.AugustMonthWithDay,
        StringId.SeptemberMonthWithDay, StringId.OctoberMonthWithDay, StringId.NovemberMonthWithDay, StringId.DecemberMonthWithDay,
    ];

    /// <summary>The clock value that many seconds after 1970 began, without a time zone.</summary>
    public static DateTime ToDateTime(this long timestamp) => new DateTime(1970, 1, 1).AddTicks(checked(timestamp * TimeSpan.TicksPerSecond));

    /// <summary>Whole seconds from the beginning of 1970 to the date's clock value, whatever its time zone.</summary>
    public static long ToUnixTimestamp(this DateTime date) => (date.Ticks - DateTime.UnixEpoch.Ticks) / TimeSpan.TicksPerSecond;

    /// <summary>A countdown such as 1:05:03, or with the units' names; above a day, days and hours only. Empty once less than a second is left.</summary>
    public static string ConvertToRemainTimeString(this TimeSpan span, bool localized)
    {
        var total = (long)span.TotalSeconds;
        var hours = (long)span.TotalHours;
        if (total < 1)
            return "";

        if (hours > 24)
            return $"{hours / 24}{StringId.aDay.ToText()} {hours % 24}{StringId.aHour.ToText()}";

        var minutes = total / 60 % 60;
        var seconds = total % 60;
        var minutesText = hours > 0 ? $"{minutes:00}" : $"{minutes}";
        if (!localized)
            return $"{(hours > 0 ? $"{hours}:" : "")}{minutesText}:{seconds:00}";

        var hoursText = hours > 0 ? $"{hours}{StringId.aHour.ToText()} " : "";
        return $"{hoursText}{minutesText}{StringId.aMin.ToText()} {seconds:00}{StringId.aSec.ToText()}";
    }

    public static string ToStringMonth(this DateTime date) => s_months[date.Month - 1].ToText();

    /// <summary>The month in the form that it takes after a day's number.</summary>
    public static string ToStringMonthWithDay(this DateTime date) => s_monthsWithDay[date.Month - 1].ToText();

    public static string ToStringYearWithMonth(this DateTime date) =>
        StringId.YearMonthFormat.ToText().Replace("[Year]", Number(date.Year)).Replace("[Month]", date.ToStringMonth());

    public static string ToStringDayWithMonth(this DateTime date) =>
        StringId.DayMonthFormat.ToText().Replace("[d]", Number(date.Day)).Replace("[M]", date.ToStringMonthWithDay());

    private static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);
}
