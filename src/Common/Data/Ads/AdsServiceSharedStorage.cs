/*
 * Keeps the ad service's counters, switches, removal times and unreported revenue in the device's
 * preferences. Nothing is cached here, so separate instances see the same values, and the static
 * revenue list is shared likewise. Collections are handed out for changing and must be assigned
 * back to be stored.
 */
using Kestrova.Core;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Ads;

/// <summary>What the ad service remembers on the device. Every property is read and written at once.</summary>
public sealed class AdsServiceSharedStorage
{
    /// <summary>
    /// The keys name values already stored on devices; after renaming one, the old value is no
    /// longer found and the default applies.
    /// </summary>
    public const string LastActiveDayPrefsKey = "ks-d-last-active-day";
    public const string AdSessionPrefsKey = "ks-d-ad-session";
    public const string DailyAdSessionPrefsKey = "ks-d-ad-daily-ad-session";
    public const string AdRevenuePrefsKey = "ks-d-ad-received-revenue";
    public const string ConsentStatusKey = "ks-d-d-h-s-asss-consent-status";
    public const string MrecAdRemoveKey = "ks-d-d-h-s-asss-mrec-ad-rmd";
    public const string InterstitialAdRemoveKey = "ks-d-d-h-s-asss-interstitial-ad-rmd";
    public const string BannerAdRemoveKey = "ks-d-d-h-s-asss-banner-ad-rmd";
    public const string DisabledNetworksKey = "ks-c-d-a-asss-disabled-networks";
    public const string TestModeEnabledKey = "ks-c-d-a-asss-test-moden-enabled";
    public const string LoggingEnabledKey = "ks-c-d-a-asss-logging-enabled";

    /// <summary>What the ads have earned and nobody has reported yet, by currency.</summary>
    public static List<SerializableReceivedAdRevenue> AdRevenueReceivedTotal
    {
        // Adding to the returned list stores nothing until the list is assigned back.
        get => ReceivedAdRevenueContainer.Parse(Preferences.GetString(AdRevenuePrefsKey, string.Empty)!);
        set
        {
            // An empty list removes the key, and the getter then parses an empty text.
            if (value.Count == 0)
                Preferences.Delete(AdRevenuePrefsKey);
            else
                Preferences.SetString(AdRevenuePrefsKey, new ReceivedAdRevenueContainer { Data = value }.ToJson());
        }
    }

    /// <summary>The day on which <see cref="DailyAdSession"/> counts, in days since year 1.</summary>
    public int LastActiveDay
    {
        // The default -1 matches no real day number, so a first run is taken as a new day.
        get => Preferences.GetInt(LastActiveDayPrefsKey, -1);
        set => Preferences.SetInt(LastActiveDayPrefsKey, value);
    }

    /// <summary>How many runs have had ads, this one included.</summary>
    public int AdSession
    {
        get => Preferences.GetInt(AdSessionPrefsKey);
        set => Preferences.SetInt(AdSessionPrefsKey, value);
    }

    /// <summary>
    /// How many runs have had ads on LastActiveDay. BeginSession sets it back to 1 on another day,
    /// so the two must be written together.
    /// </summary>
    public int DailyAdSession
    {
        get => Preferences.GetInt(DailyAdSessionPrefsKey);
        set => Preferences.SetInt(DailyAdSessionPrefsKey, value);
    }

    /// <summary>
    /// Counts as given while nothing is stored.
    /// </summary>
    public bool HasConsent => Preferences.GetBool(ConsentStatusKey, true);

    /// <summary>UTC.</summary>
    public DateTime MrecAdRemoveTime
    {
        get => GetDate(MrecAdRemoveKey);
        // Only the ticks are kept, not the kind of time, so a local time would later be compared
        // with UTC unconverted.
        set => PlayerPrefsPlus.SetLong(MrecAdRemoveKey, value.Ticks);
    }

    /// <summary>UTC.</summary>
    public DateTime InterstitialAdRemoveTime
    {
        get => GetDate(InterstitialAdRemoveKey);
        set => PlayerPrefsPlus.SetLong(InterstitialAdRemoveKey, value.Ticks);
    }

    /// <summary>UTC.</summary>
    public DateTime BannerAdRemoveTime
    {
        get => GetDate(BannerAdRemoveKey);
        set => PlayerPrefsPlus.SetLong(BannerAdRemoveKey, value.Ticks);
    }

    public HashSet<string> DisabledNetworks
    {
        // With no set stored, callers get an empty one that they can add to and assign back.
        get => PlayerPrefsPlus.GetStringSet(DisabledNetworksKey) ?? [];
        set => PlayerPrefsPlus.SetArray(DisabledNetworksKey, value);
    }

    public bool IsTestModeEnabled
    {
        get => Preferences.GetBool(TestModeEnabledKey);
        set => Preferences.SetBool(TestModeEnabledKey, value);
    }

    public bool IsLoggingEnabled
    {
        // Follows the engine's debug flag until a choice has been stored.
        get => Preferences.GetBool(LoggingEnabledKey, EngineLog.IsDebug);
        set => Preferences.SetBool(LoggingEnabledKey, value);
    }

    /// <summary>
    /// Ticks of zero, below zero or beyond DateTime's range become DateTime.MinValue, since the
    /// constructor would throw on those out of range. A removal time of MinValue is long past, so
    /// the ads count as not removed.
    /// </summary>
    private static DateTime GetDate(string key) =>
        PlayerPrefsPlus.GetLong(key, 0) is var ticks && ticks > 0 && ticks <= DateTime.MaxValue.Ticks ? new(ticks) : DateTime.MinValue;
}
