/*
 * Does the bookkeeping of an application start and then sends the analytics that rest on it. Count
 * updates the retention days, the daily counter, the session and the first-open time; after it,
 * Execute passes on the first-open time, ReportRetention sends the retention figures, and the open
 * events follow. The state lives in the injected repositories, so a second Execute in one run
 * would count another start.
 */
using System.Globalization;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Actions;

/// <summary>Counts a start of the application and reports how faithfully the player returns. Call it once a run.</summary>
public interface IStartApplicationSessionAction
{
    void Execute();
}

/// <inheritdoc />
public sealed class StartApplicationSessionAction(
    IUserRetentionRepository userRetentionRepository,
    IPlayerPrefsRepository playerPrefsRepository,
    ISessionDataRepository sessionDataRepository,
    IDailyDataRepository dailyDataRepository,
    IFirebaseRepository firebaseRepository,
    ILogNDayRetentionFunction logNDayRetentionFunction,
    ILogRDayRetentionFunction logRDayRetentionFunction,
    ILogSDayRetentionFunction logSDayRetentionFunction,
    ILogAppOpenFunction logAppOpenFunction,
    ILogFirstAppOpenFunction logFirstAppOpenFunction) : IStartApplicationSessionAction
{
    public void Execute()
    {
        // Has to come first: it fills in the first-open time that is sent next.
        Count();
        firebaseRepository.SetAppFirstOpenTime(playerPrefsRepository.AppFirstOpenTime);
        ReportRetention();
        logAppOpenFunction.Execute();
        if (sessionDataRepository.IsFirstSession())
            logFirstAppOpenFunction.Execute();
    }

    /// <summary>
    /// On a first start the stored time is 0, so the day is tracked. With 1000 stored and a clock
    /// at 900, only the tracking is skipped.
    /// </summary>
    private void Count()
    {
        // Before the first start there was no play: the clock was set back, and such a day would shift all others for good.
        if (WallClock.UtcNow.ToUnixTimestamp() >= playerPrefsRepository.AppFirstOpenTime)
            userRetentionRepository.Track(WallClock.Now);
        // Goes before IncrementAppOpenCount: on a new day it restarts the count, and an increment
        // made earlier would be lost.
        dailyDataRepository.SetActiveDay(WallClock.Now.DayOfYear);
        sessionDataRepository.StartSession();
        // The test for zero also fills in a missing time in a later session; otherwise the stored
        // time stays as it is.
        if (sessionDataRepository.IsFirstSession() || playerPrefsRepository.AppFirstOpenTime == 0)
            playerPrefsRepository.AppFirstOpenTime = WallClock.UtcNow.ToUnixTimestamp();
        dailyDataRepository.IncrementAppOpenCount();
    }

    private void ReportRetention()
    {
        // Read once, so that the event and the user property below carry the same number.
        var rDay = userRetentionRepository.GetRDayRetention();
        var sDay = userRetentionRepository.GetSDayRetention();
        logNDayRetentionFunction.Execute(userRetentionRepository.GetNDayRetentions());
        logRDayRetentionFunction.Execute(rDay);
        logSDayRetentionFunction.Execute(sDay);
        SetUserProperty("n_day_retention", userRetentionRepository.GetCurrentNDay());
        SetUserProperty("r_day_retention", rDay);
        SetUserProperty("s_day_retention", sDay);
    }

    /// <summary>
    /// The invariant culture keeps the text the same whatever the device's language.
    /// </summary>
    private void SetUserProperty(string key, int value) => firebaseRepository.SetUserProperty(key, value.ToString(CultureInfo.InvariantCulture));
}
