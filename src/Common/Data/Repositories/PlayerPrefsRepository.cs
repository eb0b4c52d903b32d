/*
 * Keeps the player's counters, flags and logged days in the device's preferences, under the keys
 * in PrefsKeys. Nothing is cached here: a get asks the store and a set passes the new value on, so
 * raising a counter from outside is a read followed by a write. Custom events have no property of
 * their own; AccumulateEvent and GetEventsCount build a key from the event's name through
 * CounterKey.
 */
using System.Globalization;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public class PlayerPrefsRepository : IPlayerPrefsRepository
{
    public virtual long AppFirstOpenTime
    {
        // Zero stands for no recorded first start; StartApplicationSessionAction tests for it and
        // then stores a Unix timestamp.
        get => PlayerPrefsPlus.GetLong(PrefsKeys.AppFirstOpenTime, 0);
        set => PlayerPrefsPlus.SetLong(PrefsKeys.AppFirstOpenTime, value);
    }

    public virtual int LastTrackedNDayOfSentAdRevenue
    {
        get => Preferences.GetInt(PrefsKeys.LastTrackedNDayOfSentAdRevenue);
        set => Preferences.SetInt(PrefsKeys.LastTrackedNDayOfSentAdRevenue, value);
    }

    public virtual bool IsAdRevenueSendingScriptFailed
    {
        get => Preferences.GetBool(PrefsKeys.IsAdRevenueSendingScriptFailed);
        set => Preferences.SetBool(PrefsKeys.IsAdRevenueSendingScriptFailed, value);
    }

    public virtual int GamesStarted
    {
        get => Preferences.GetInt(PrefsKeys.GamesStarted);
        set => Preferences.SetInt(PrefsKeys.GamesStarted, value);
    }

    public virtual int GamesPlayed
    {
        get => Preferences.GetInt(PrefsKeys.GamesPlayed);
        set => Preferences.SetInt(PrefsKeys.GamesPlayed, value);
    }

    public virtual int GamesWon
    {
        get => Preferences.GetInt(PrefsKeys.GamesWon);
        set => Preferences.SetInt(PrefsKeys.GamesWon, value);
    }

    public virtual int GamesLost
    {
        get => Preferences.GetInt(PrefsKeys.GamesLost);
        set => Preferences.SetInt(PrefsKeys.GamesLost, value);
    }

    public virtual HashSet<int> LoggedNDays
    {
        // Where the store gives null, the caller gets a new empty set that is not tied to it: a
        // day added there is kept only once the set is assigned back.
        get => PlayerPrefsPlus.GetIntSet(PrefsKeys.LoggedNDays) ?? [];
        set => PlayerPrefsPlus.SetIntArray(PrefsKeys.LoggedNDays, value);
    }

    public virtual HashSet<int> LoggedRDays
    {
        get => PlayerPrefsPlus.GetIntSet(PrefsKeys.LoggedRDays) ?? [];
        set => PlayerPrefsPlus.SetIntArray(PrefsKeys.LoggedRDays, value);
    }

    public virtual HashSet<int> LoggedSDays
    {
        get => PlayerPrefsPlus.GetIntSet(PrefsKeys.LoggedSDays) ?? [];
        set => PlayerPrefsPlus.SetIntArray(PrefsKeys.LoggedSDays, value);
    }

    public virtual List<string> LoggedOnce
    {
        // Unlike the day sets, a list does not drop duplicates, so the caller has to check for a
        // name before adding it.
        get => PlayerPrefsPlus.GetStringList(PrefsKeys.LoggedOnce) ?? [];
        set => PlayerPrefsPlus.SetArray(PrefsKeys.LoggedOnce, value);
    }

    /// <summary>
    /// Reads the count and writes it back one higher, so a stored 4 becomes 5.
    /// </summary>
    public void AccumulateEvent(string eventName) => Preferences.SetInt(CounterKey(eventName), GetEventsCount(eventName) + 1);

    public int GetEventsCount(string eventName) => Preferences.GetInt(CounterKey(eventName));

    /// <summary>
    /// Writing and reading both go through here, so they agree on the key. Level_Up and level_up,
    /// for example, share one counter.
    /// </summary>
    private static string CounterKey(string eventName) => PrefsKeys.CustomEvent + eventName.ToLower(CultureInfo.CurrentCulture);

    public static class PrefsKeys
    {
        /// <summary>
        /// These strings are where values lie on players' devices: after a change to one, what was
        /// saved under the old key is no longer found.
        /// </summary>
        public const string AppFirstOpenTime = "ks-d-d-r-first-open-time";
        public const string LastTrackedNDayOfSentAdRevenue = "ks-d-d-r-last-tracked-n-day-of-sar";
        public const string IsAdRevenueSendingScriptFailed = "ks-d-d-r-ad-revenue-sending-script-failed";
        public const string GamesStarted = "ks-d-d-r-games-started";
        public const string GamesPlayed = "ks-d-d-r-games-played";
        public const string GamesWon = "ks-d-d-r-games-won";
        public const string GamesLost = "ks-d-d-r-games-lost";
        public const string LoggedNDays = "dca-am-n-days";
        public const string LoggedRDays = "dca-am-r-days";
        public const string LoggedSDays = "dca-am-s-days";
        public const string LoggedOnce = "dca-am-logged-once";
        /// <summary>
        /// A prefix, not a whole key: CounterKey appends the event's name in lower case.
        /// </summary>
        public const string CustomEvent = "ks-c-d-r-custom-event-";
    }
}
