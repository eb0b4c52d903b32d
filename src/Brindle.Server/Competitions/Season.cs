/*
 * Turns a moment into the number of the day, week or month around it, and such a number back into
 * its bounds. Both directions must count from the same origin, or a season would not contain the
 * moment it was found by.
 */
namespace Kestrova.Brindle.Server.Competitions;

/// <summary>One run of a competition. Its number counts the periods since 1970.</summary>
public readonly record struct Season(int Number, DateTimeOffset Start, DateTimeOffset End)
{
    private const int DaysOfWeek = 7;
    private const int MonthsOfYear = 12;

    /// <summary>The first Monday before the days are counted from.</summary>
    private static readonly DateTimeOffset s_monday = DateTimeOffset.UnixEpoch.AddDays(-3);

    /// <summary>
    /// For Thursday 8 January 1970 the week is 10 / 7 = 1; March 1971 is month 12 + 3 - 1 = 14.
    /// </summary>
    public static Season At(Period period, DateTimeOffset time) => Of(period, period switch
    {
        Period.Day => (time - DateTimeOffset.UnixEpoch).Days,
        Period.Week => (time - s_monday).Days / DaysOfWeek,
        Period.Month => ((time.UtcDateTime.Year - DateTimeOffset.UnixEpoch.Year) * MonthsOfYear) + time.UtcDateTime.Month - 1,
        _ => 0,
    });

    /// <summary>
    /// End is the next season's Start, so it no longer belongs to this one. Ever ignores the
    /// number.
    /// </summary>
    public static Season Of(Period period, int number) => period switch
    {
        Period.Day => new(number, DateTimeOffset.UnixEpoch.AddDays(number), DateTimeOffset.UnixEpoch.AddDays(number + 1)),
        Period.Week => new(number, s_monday.AddDays(number * DaysOfWeek), s_monday.AddDays((number + 1) * DaysOfWeek)),
        Period.Month => new(number, DateTimeOffset.UnixEpoch.AddMonths(number), DateTimeOffset.UnixEpoch.AddMonths(number + 1)),
        _ => new(0, DateTimeOffset.UnixEpoch, DateTimeOffset.MaxValue),
    };
}
