/*
 * Records days as a set of midnights, so tracking a day twice counts once, and derives the
 * retention figures from it. Both Track methods add to the history and save it whole through
 * Store.
 */
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Core.Analytics;

/// <summary>Keeps the played days in the preferences, each as the seconds from year 1 to its midnight.</summary>
public sealed class DayTracker : IDayTracker
{
    private const string PrefsKey_DaysHistory = "ncg-ndt-history";
    private const long SecondsInDay = 86400;

    private HashSet<long>? _historyCache;

    public HashSet<long> DaysHistory
    {
        // Hands out the cached set itself; a change reaches the preferences only through the
        // setter, which drops the cache so that the next read loads afresh.
        get => _historyCache ??= PlayerPrefsPlus.GetLongSet(PrefsKey_DaysHistory) ?? [];
        set
        {
            PlayerPrefsPlus.SetLongArray(PrefsKey_DaysHistory, value);
            _historyCache = null;
        }
    }

    public void Track(DateTime dateTime)
    {
        var day = SecondsOf(dateTime);
        Store([.. DaysHistory, day], $"DayTracker: current day time {day}");
    }

    public void TrackByTicks(IEnumerable<long>? days)
    {
        if (days is not null)
            Store([.. DaysHistory, .. days.Select(static ticks => SecondsOf(new DateTime(ticks)))]);
    }

    public int GetCurrentNDay()
    {
        if (DaysHistory.Count == 0)
            return 0;
        var first = new DateTime(DaysHistory.Min() * TimeSpan.TicksPerSecond);
        // Counts whole days since the first midnight, so the first day is 0; a clock set back
        // before it gives 0 too.
        return Math.Max(0, (int)(WallClock.Now - first).TotalDays);
    }

    public List<int> GetNDayRetentions()
    {
        var days = DaysHistory.Order().ToList();
        // Days since the first one, in ascending order; an empty history gives the same [0] as a
        // single day.
        return days.Count == 0 ? [0] : days.ConvertAll(day => (int)((day - days[0]) / SecondsInDay));
    }

    public int GetSDayRetention()
    {
        var days = GetNDayRetentions();
        var streak = 1;
        // Walks back from the latest day until a gap: days 0, 1, 4, 5, 6 give a streak of 3. The
        // list is never empty, so the least is 1.
        while (streak < days.Count && days[^streak] - days[^(streak + 1)] <= 1)
            streak++;
        return streak;
    }

    /// <summary>
    /// Counts the played days after the first, whatever the gaps: 0, 1, 4 give 2.
    /// </summary>
    public int GetRDayRetention() => GetNDayRetentions().Count - 1;

    private static long SecondsOf(DateTime dateTime) => dateTime.Date.Ticks / TimeSpan.TicksPerSecond;

    private void Store(HashSet<long> days, string? note = null)
    {
        DaysHistory = days;
        if (note is not null)
            Log.Info(note);
        Log.Info($"DayTracker: history {PlayerPrefsPlus.ConvertArrayIntoString(days)}");
    }
}
