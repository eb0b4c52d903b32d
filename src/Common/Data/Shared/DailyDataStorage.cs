using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Shared;

/// <summary>What is counted anew each day.</summary>
public sealed class DailyDataStorage
{
    public int AppOpenCounter
    {
        get => Preferences.GetInt(PrefsKeys.AppOpenCounter);
        set => Preferences.SetInt(PrefsKeys.AppOpenCounter, value);
    }

    /// <summary>The day of the year that is counted; today when nothing was counted yet.</summary>
    public int ActiveDay
    {
        get => Preferences.GetInt(PrefsKeys.ActiveDay, WallClock.Now.DayOfYear);
        set => Preferences.SetInt(PrefsKeys.ActiveDay, value);
    }

    public void Invalidate(int activeDay)
    {
        if (ActiveDay == activeDay)
        {
            Log.Message("active day sill the same");
            return;
        }

        Preferences.Delete(PrefsKeys.AppOpenCounter);
        ActiveDay = activeDay;
    }

    public static class PrefsKeys
    {
        public const string AppOpenCounter = "ks-d-d-d-daily-counter";
        public const string ActiveDay = "ks-d-d-d-active-day";
    }
}
