using System.Globalization;
using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Data.Ads;

/// <summary>Decides which placement may show an ad now, and passes on what becomes of the ads.</summary>
public sealed class AppodealAdsService : IDisposable
{
    private readonly IAdDevice _device = AdPlatform.Device;
    private readonly AdsServiceSharedStorage _sharedStorage = new();
    private readonly Dictionary<string, AdPlacementSettings> _adPlacementsSettings = [];
    private readonly Dictionary<AdFormat, EventsSource> _shown = NewSources<EventsSource>();
    private readonly Dictionary<AdFormat, EventsSource> _showFailed = NewSources<EventsSource>();
    private readonly Dictionary<AdFormat, EventsSource<bool>> _closed = NewSources<EventsSource<bool>>();

    private AdType _lastShownFullscreenAdType;
    private float _fullscreenAdShownAt;
    private int _fullscreenAdInterval;

    private AppodealAdsService()
    {
        _device.Shown += OnShown;
        _device.ShowFailed += OnShowFailed;
        _device.Closed += OnClosed;
    }

    public static AppodealAdsService? Instance { get; private set; }

    private static float RealTime => (float)Clock.RealTime;

    public static void Create() =>
        Instance = Instance is null ? new() : throw new InvalidOperationException("AppodealAdsService already instantiated!");

    public static void Destroy()
    {
        Instance?.Dispose();
        Instance = null;
    }

    public Task Initialize(string appKey) => _device.Initialize(appKey);

    /// <summary>Sets the seconds between two full-screen ads, where a placement has no interval of its own.</summary>
    public void SetFullscreenAdInterval(int seconds) => _fullscreenAdInterval = seconds;

    /// <summary>Adds or replaces the rules of the placements named; others keep theirs.</summary>
    public void SetPlacementsSettings(IEnumerable<AdPlacementSettings> settings)
    {
        foreach (var incoming in settings)
        {
            if (!_adPlacementsSettings.TryGetValue(incoming.Placement, out var stored))
                _adPlacementsSettings.Add(incoming.Placement, stored = new(incoming.Placement));
            Copy(incoming, stored);
        }
    }

    public AdPlacementSettings? FindAdPlacementSettings(string placement) => _adPlacementsSettings.GetValueOrDefault(placement);

    public bool IsAdAvailable(AdType adType, string placement)
    {
        if (FindAdPlacementSettings(placement) is not { } settings)
            Log.PublicInfo($"there are no settings for placement {placement}");
        else if (IsBlocked(settings))
            return false;

        return adType switch
        {
            AdType.Interstitial => !IsFullscreenAdTimerActive(placement) && IsReady(AdFormat.Interstitial, placement),
            AdType.Rewarded => IsReady(AdFormat.Rewarded, placement),
            AdType.Banner => _device.CanShow(AdFormat.Banner, placement),
            AdType.Mrec => _device.CanShow(AdFormat.Mrec, placement),
            _ => false,
        };
    }

    /// <summary>Whether too little time has passed since the last full-screen ad.</summary>
    public bool IsFullscreenAdTimerActive(string placement)
    {
        var interval = _fullscreenAdInterval;
        if (FindAdPlacementSettings(placement) is { } settings)
        {
            if (settings.IsWakeUpTimeEnabled && RealTime < settings.WakeUpTime)
                return true;
            if (settings.IsWakeUpTimeEnabled && _lastShownFullscreenAdType == AdType.None)
                return false;
            if (settings.IsRewardedFullscreenIntervalEnabled && _lastShownFullscreenAdType == AdType.Rewarded)
                interval = settings.RewardedFullscreenInterval;
            else if (settings.IsFullscreenIntervalEnabled)
                interval = settings.FullscreenInterval;
        }

        return RealTime - _fullscreenAdShownAt < interval;
    }

    public bool OpenInterAd(string placement) => OpenFullscreenAd(AdType.Interstitial, AdFormat.Interstitial, placement);

    public bool OpenRewardedAd(string placement) => OpenFullscreenAd(AdType.Rewarded, AdFormat.Rewarded, placement);

    public bool OpenBannerAd(string placement) => _device.Show(AdFormat.Banner, placement);

    public void HideBannerAd() => _device.Hide(AdFormat.Banner);

    public bool OpenMrecAd(string placement, Vector2 position) => _device.Show(AdFormat.Mrec, placement, position);

    public void HideMrecAd() => _device.Hide(AdFormat.Mrec);

    public ISource OnAdShown(AdType adType) => _shown[Format(adType)];

    public ISource OnAdShowFail(AdType adType) => _showFailed[Format(adType)];

    public ISource<bool> OnAdClosed(AdType adType) => _closed[Format(adType)];

    public void RemoveInterstitialAds(TimeSpan duration) => _sharedStorage.InterstitialAdRemoveTime = WallClock.UtcNow + duration;

    public void RemoveBannerAds(TimeSpan duration)
    {
        _sharedStorage.BannerAdRemoveTime = WallClock.UtcNow + duration;
        HideBannerAd();
    }

    public void RemoveMrecAds(TimeSpan duration)
    {
        _sharedStorage.MrecAdRemoveTime = WallClock.UtcNow + duration;
        HideMrecAd();
    }

    public bool IsInterstitialAdsRemoved() => WallClock.UtcNow < _sharedStorage.InterstitialAdRemoveTime;

    public bool IsBannerAdsRemoved() => WallClock.UtcNow < _sharedStorage.BannerAdRemoveTime;

    public bool IsMrecAdsRemoved() => WallClock.UtcNow < _sharedStorage.MrecAdRemoveTime;

    public List<string> GetNetworks() => [.. _device.Networks];

    public List<string> GetDisabledNetworks() => [.. _sharedStorage.DisabledNetworks];

    /// <summary>Takes effect at the next start.</summary>
    public void SetNetworkEnabled(string networkId, bool enabled)
    {
        var disabled = _sharedStorage.DisabledNetworks;
        if (enabled ? disabled.Remove(networkId) : disabled.Add(networkId))
            _sharedStorage.DisabledNetworks = disabled;
    }

    public bool IsLoggingEnabled() => _sharedStorage.IsLoggingEnabled;

    public void SetLoggingEnabled(bool enabled) => _sharedStorage.IsLoggingEnabled = enabled;

    public bool IsTestModeEnabled() => _sharedStorage.IsTestModeEnabled;

    public void SetTestModeEnabled(bool enabled) => _sharedStorage.IsTestModeEnabled = enabled;

    public void Dispose()
    {
        _device.Shown -= OnShown;
        _device.ShowFailed -= OnShowFailed;
        _device.Closed -= OnClosed;
    }

    private static Dictionary<AdFormat, T> NewSources<T>() where T : new() => Enum.GetValues<AdFormat>().ToDictionary(static format => format, static _ => new T());

    private static AdFormat Format(AdType adType) => adType switch
    {
        AdType.Interstitial => AdFormat.Interstitial,
        AdType.Rewarded => AdFormat.Rewarded,
        AdType.Banner => AdFormat.Banner,
        AdType.Mrec => AdFormat.Mrec,
        _ => throw new ArgumentOutOfRangeException(nameof(adType)),
    };

    private static void Copy(AdPlacementSettings from, AdPlacementSettings to)
    {
        to.IsActive = from.IsActive;
        to.IsFullscreenIntervalEnabled = from.IsFullscreenIntervalEnabled;
        to.FullscreenInterval = from.FullscreenInterval;
        to.IsRewardedFullscreenIntervalEnabled = from.IsRewardedFullscreenIntervalEnabled;
        to.RewardedFullscreenInterval = from.RewardedFullscreenInterval;
        to.IsWakeUpTimeEnabled = from.IsWakeUpTimeEnabled;
        to.WakeUpTime = from.WakeUpTime;
        to.IsBlockUntilSpecifiedSessionEnabled = from.IsBlockUntilSpecifiedSessionEnabled;
        to.BlockUntilSpecifiedSession = from.BlockUntilSpecifiedSession;
        to.IsBlockUntilSpecifiedDailySessionEnabled = from.IsBlockUntilSpecifiedDailySessionEnabled;
        to.BlockUntilSpecifiedDailySession = from.BlockUntilSpecifiedDailySession;
    }

    private bool IsBlocked(AdPlacementSettings settings)
    {
        var (time, session, dailySession) = (RealTime, _sharedStorage.AdSession, _sharedStorage.DailyAdSession);
        var reason = settings switch
        {
            { IsActive: false } => "is disabled!",
            { IsWakeUpTimeEnabled: true } when time < settings.WakeUpTime =>
                string.Create(CultureInfo.InvariantCulture, $"is not awake {time} < {settings.WakeUpTime}!"),
            { IsBlockUntilSpecifiedSessionEnabled: true } when session < settings.BlockUntilSpecifiedSession =>
                $"is blocked until session {settings.BlockUntilSpecifiedSession} ({session})!",
            { IsBlockUntilSpecifiedDailySessionEnabled: true } when dailySession < settings.BlockUntilSpecifiedDailySession =>
                $"is blocked until daily session {settings.BlockUntilSpecifiedDailySession} ({dailySession})!",
            _ => null,
        };
        if (reason is not null)
            Log.PublicInfo($"placement {settings.Placement} {reason}");
        return reason is not null;
    }

    private bool IsReady(AdFormat format, string placement)
    {
        var ready = _device.CanShow(format, placement);
        Log.PublicInfo($"is {format.ToString().ToLowerInvariant()} ad ready for placement {placement}: {ready}");
        return ready;
    }

    private bool OpenFullscreenAd(AdType adType, AdFormat format, string placement)
    {
        if (!IsAdAvailable(adType, placement))
        {
            Log.PublicWarning($"Ads: {format.ToString().ToLowerInvariant()} ad is not ready.");
            return false;
        }

        (_fullscreenAdShownAt, _lastShownFullscreenAdType) = (RealTime, adType);
        return _device.Show(format, placement);
    }

    private void OnShown(AdFormat format) => _shown[format].Accept();

    private void OnShowFailed(AdFormat format)
    {
        // An ad that nobody saw does not put off the next one.
        (_fullscreenAdShownAt, _lastShownFullscreenAdType) = (0, AdType.None);
        _showFailed[format].Accept();
    }

    private void OnClosed(AdFormat format, bool finished) => _closed[format].Accept(finished);
}
