namespace Kestrova.Core.Chronos;

/// <summary>One unit of a displayed time span.</summary>
public class TimePart(int maxValue)
{
    public int CurrentValue { get; set; }

    /// <summary>What the part shows after borrowing from the part above it.</summary>
    public int MaxValue { get; } = maxValue;
}

/// <summary>A time span split into days, hours, minutes and seconds for countdowns.</summary>
/// <remarks>A zero below a higher part borrows from it: an hour shows as 59 minutes 59 seconds.</remarks>
public class BeautifulTimeSpan
{
    public const int SecondsIndex = 0;
    public const int MinutesIndex = 1;
    public const int HoursIndex = 2;
    public const int DaysIndex = 3;
    public const string ToStringDivider = ":";

    private readonly TimePart[] _parts = [new(59), new(60), new(24), new(1)];

    public BeautifulTimeSpan()
    {
    }

    public BeautifulTimeSpan(TimeSpan span) => SetTimeSpan(span);

    public int Seconds
    {
        get => _parts[SecondsIndex].CurrentValue;
        set => _parts[SecondsIndex].CurrentValue = value;
    }

    public int Minutes
    {
        get => _parts[MinutesIndex].CurrentValue;
        set => _parts[MinutesIndex].CurrentValue = value;
    }

    public int Hours
    {
        get => _parts[HoursIndex].CurrentValue;
        set => _parts[HoursIndex].CurrentValue = value;
    }

    public int Days
    {
        get => _parts[DaysIndex].CurrentValue;
        set => _parts[DaysIndex].CurrentValue = value;
    }

    public int Length => _parts.Length;

    public bool IsEmpty => !IsAnyLeftFrom(0);

    public TimeSpan Duration => new(Days, Hours, Minutes, Seconds);

    public void SetTimeSpan(TimeSpan span)
    {
        (Days, Hours, Minutes, Seconds) = (span.Days, span.Hours, span.Minutes, span.Seconds);
        PerformBeautify(0);
    }

    /// <summary>Lets each zero part from that index on borrow from the parts above it.</summary>
    public void PerformBeautify(int iteration)
    {
        for (var index = iteration; iteration >= 0 && index < Length - 1 && IsAnyLeftFrom(index + 1); index++)
        {
            var part = _parts[index];
            if (part.CurrentValue != 0)
                continue;

            part.CurrentValue = part.MaxValue;
            var next = _parts[index + 1];
            if (next.CurrentValue == 0)
                PerformBeautify(index + 1);

            next.CurrentValue--;
        }
    }

    /// <summary>The number with at least two digits.</summary>
    public static string GetBeautifullTimeString(int time) => time > 9 ? $"{time}" : $"0{time}";

    public override string ToString() => ToString(ToStringDivider, includeSeconds: true, includeHours: false);

    public string ToString(string divider, bool includeSeconds, bool includeHours) =>
        ToString(divider, includeSeconds, includeHours, "", "", "", "");

    public string ToString(
        string divider,
        bool includeSeconds,
        bool includeHours,
        string? daysAbbreviation,
        string? hoursAbbreviation,
        string? minutesAbbreviation,
        string? secondsAbbreviation)
    {
        var days = Days >= 1 ? $"{Days}{daysAbbreviation}{divider}" : "";
        var hours = includeHours || Hours > 0 ? $"{Hours}{hoursAbbreviation}{divider}" : "";
        var minutes = GetBeautifullTimeString(Minutes) + minutesAbbreviation;
        var seconds = includeSeconds || Days < 1 ? $"{divider}{GetBeautifullTimeString(Seconds)}{secondsAbbreviation}" : "";
        return days + hours + minutes + seconds;
    }

    private bool IsAnyLeftFrom(int index) => _parts.Skip(index).Any(part => part.CurrentValue > 0);
}
