/*
 * Records a start of the app and then reports it. Count updates the stored data first, because the
 * reports below rely on the first open time and the session state. Three retention series follow,
 * each with its own set of days already logged, and then the open events.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Managers;
using Kestrova.Core.Analytics;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Functions.Generic;

/// <inheritdoc cref="IStartApplicationSessionFunction"/>
public class StartApplicationSessionFunction(
    IPlayerPrefsRepository playerPrefs,
    ISessionDataRepository sessionData,
    IDailyDataRepository dailyData,
    IFirebaseRepository firebase,
    IAnalyticsManager analyticsManager,
    IDayTracker dayTracker) : IStartApplicationSessionFunction
{
    private static readonly IReadOnlyList<int> s_retentionDays = new CommonAnalyticsEventsRepository().GetImportantRetentionDays();

    public void Execute()
    {
        Count();
        firebase.SetAppFirstOpenTime(playerPrefs.AppFirstOpenTime);
        playerPrefs.LoggedNDays = Report(dayTracker.GetNDayRetentions(), playerPrefs.LoggedNDays, BrindleEvents.NDay);
        playerPrefs.LoggedRDays = Report(DaysBefore(dayTracker.GetRDayRetention()), playerPrefs.LoggedRDays, BrindleEvents.RDay);
        playerPrefs.LoggedSDays = Report(DaysBefore(dayTracker.GetSDayRetention()), playerPrefs.LoggedSDays, BrindleEvents.SDay);
        analyticsManager.LogRegularEvent(BrindleEvents.AppOpen);
        if (sessionData.IsFirstSession())
            analyticsManager.LogOneTimeEvent(BrindleEvents.FirstOpen);
    }

    /// <summary>
    /// The given day itself is left out: 3 yields 0, 1 and 2, while zero or a negative day yields
    /// nothing.
    /// </summary>
    private static IEnumerable<int> DaysBefore(int day) => Enumerable.Range(0, Math.Max(day, 0));

    private void Count()
    {
        // Before the first start there was no play: the clock was set back, and such a day would shift all others for good.
        var now = WallClock.UtcNow.ToUnixTimestamp();
        if (now >= playerPrefs.AppFirstOpenTime)
            dayTracker.Track(WallClock.Now);
        dailyData.SetActiveDay(WallClock.Now.DayOfYear);
        sessionData.StartSession();
        // StartSession must come before this check. A stored time of zero means none was saved
        // yet, so it is filled in even in a later session.
        if (sessionData.IsFirstSession() || playerPrefs.AppFirstOpenTime == 0)
            playerPrefs.AppFirstOpenTime = now;
        dailyData.IncrementAppOpenCount();
    }

    /// <summary>
    /// Logs only days on the retention list that are not yet in the set. The set is changed in
    /// place and returned for the caller to store, which keeps a day from being logged again at the
    /// next start.
    /// </summary>
    private HashSet<int> Report(IEnumerable<int> days, HashSet<int> reported, Func<int, string> nameOf)
    {
        foreach (var day in days.Where(s_retentionDays.Contains))
        {
            if (reported.Add(day))
                analyticsManager.LogRegularEvent(nameOf(day));
        }

        return reported;
    }
}
