using Kestrova.Core;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Ads;

/// <summary>What the ad service remembers on the device. Every property is read and written at once.</summary>
public sealed class AdsServiceSharedStorage
{
    public const string AdSessionPrefsKey = "ks-d-ad-session";
    public const string DailyAdSessionPrefsKey = "ks-d-ad-daily-ad-session";
    public const string MrecAdRemoveKey = "ks-d-d-h-s-asss-mrec-ad-rmd";
    public const string InterstitialAdRemoveKey = "ks-d-d-h-s-asss-interstitial-ad-rmd";
    public const string BannerAdRemoveKey = "ks-d-d-h-s-asss-banner-ad-rmd";
    public const string DisabledNetworksKey = "ks-c-d-a-asss-disabled-networks";
    public const string TestModeEnabledKey = "ks-c-d-a-asss-test-moden-enabled";
    public const string LoggingEnabledKey = "ks-c-d-a-asss-logging-enabled";

    public int AdSession => Preferences.GetInt(AdSessionPrefsKey);

    public int DailyAdSession => Preferences.GetInt(DailyAdSessionPrefsKey);

    /// <summary>UTC.</summary>
    public DateTime MrecAdRemoveTime
    {
        get => GetDate(MrecAdRemoveKey);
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
        get => Preferences.GetBool(LoggingEnabledKey, EngineLog.IsDebug);
        set => Preferences.SetBool(LoggingEnabledKey, value);
    }

    private static DateTime GetDate(string key) =>
        PlayerPrefsPlus.GetLong(key, 0) is var ticks && ticks > 0 && ticks <= DateTime.MaxValue.Ticks ? new(ticks) : DateTime.MinValue;
}
