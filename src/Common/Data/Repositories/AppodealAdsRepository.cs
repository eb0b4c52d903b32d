/*
 * Gives the domain layer one entry point to AppodealAdsService: setup, opening and hiding ads,
 * their events, revenue and the debugging switches. Calls look the service up anew and hand the
 * work over, so the only state kept here is two static close times. The caller reports those
 * through the setters, and the GetTimeSince methods measure against them. Members that go through
 * Service need it to exist, while hiding ads and passing user data quietly do nothing without it.
 */
using System.Numerics;
using Kestrova.Common.Data.Ads;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Repositories;

/// <summary>Passes everything on to the one ad service. When ads were closed is known to all instances.</summary>
public sealed class AppodealAdsRepository : IAdsRepository
{
    /// <summary>
    /// Both close times must be on the scale of Clock.RealTime, since the getters subtract them
    /// from it; zero stands until an ad is reported closed.
    /// </summary>
    private static float s_rewardedAdCloseTime;
    private static float s_intetstitialAdCloseTime;

    public event EventHandler<AdRevenueEventArgs> OnAdRevenueReceived
    {
        add => Service.OnAdRevenueReceived += value;
        remove => Service.OnAdRevenueReceived -= value;
    }

    /// <summary>
    /// Precondition: the service has been created. The ! only quiets the compiler and checks
    /// nothing at run time.
    /// </summary>
    private static AppodealAdsService Service => AppodealAdsService.Instance!;

    /// <summary>
    /// With a close time of 100 and a clock at 130 this gives 30; while no close has been reported
    /// it gives the clock's whole reading.
    /// </summary>
    public float GetTimeSinceLastInterstitialAd() => (float)Clock.RealTime - s_intetstitialAdCloseTime;

    public float GetTimeSinceLastRewardedAd() => (float)Clock.RealTime - s_rewardedAdCloseTime;

    public AppsflyerAdRevenueMediationNetworkType GetAppsflyerAdRevenueMediationNetworkType() => AppsflyerAdRevenueMediationNetworkType.Appodeal;

    public void SetInterstitialCloseTime(float time) => s_intetstitialAdCloseTime = time;

    public void SetRewardedCloseTime(float time) => s_rewardedAdCloseTime = time;

    /// <summary>
    /// Forgets earlier close times before the service starts, so the time since the last ad counts
    /// from the clock's zero again.
    /// </summary>
    public Task Initialize(string appId, params AdType[] adTypes)
    {
        (s_intetstitialAdCloseTime, s_rewardedAdCloseTime) = (0, 0);
        return Service.Initialize(appId, adTypes);
    }

    public bool IsAdAvailable(AdType adType, string placement) => Service.IsAdAvailable(adType, placement);

    /// <summary>
    /// Types without a removal of their own, such as Rewarded, count as not removed.
    /// </summary>
    public bool IsAdRemoved(AdType adType) => adType switch
    {
        AdType.Interstitial => Service.IsInterstitialAdsRemoved(),
        AdType.Banner => Service.IsBannerAdsRemoved(),
        AdType.Mrec => Service.IsMrecAdsRemoved(),
        _ => false,
    };

    public void RemoveAd(AdType adType, TimeSpan duration)
    {
        switch (adType)
        {
            case AdType.Interstitial:
                Service.RemoveInterstitialAds(duration);
                break;
            case AdType.Banner:
                Service.RemoveBannerAds(duration);
                break;
            case AdType.Mrec:
                Service.RemoveMrecAds(duration);
                break;
            // Asking to remove another type, such as Rewarded, changes nothing beyond this warning
            // and does not throw.
            default:
                Log.PublicWarning($"Remove ad with type {adType} is not supported!");
                break;
        }
    }

    public List<ReceivedAdRevenue> GetReceivedAdRevenue() => Service.GetReceivedAdRevenue();

    public void ClearReceivedAdRevenue() => Service.ClearReceivedAdRevenue();

    public ISource OnRewardedVideoShown() => Service.OnAdShown(AdType.Rewarded);

    public ISource OnRewardedVideoAdShowFail() => Service.OnAdShowFail(AdType.Rewarded);

    public ISource<bool> OnRewardedVideoClosed() => Service.OnAdClosed(AdType.Rewarded);

    public ISource OnInterstitialVideoShown() => Service.OnAdShown(AdType.Interstitial);

    public ISource OnInterstitialVideoAdShowFail() => Service.OnAdShowFail(AdType.Interstitial);

    /// <summary>Always true: there is nothing to earn by watching on.</summary>
    public ISource<bool> OnInterstitialVideoClosed() => Service.OnAdClosed(AdType.Interstitial).Map(static _ => true);

    public ISource OnBannerAdShown() => Service.OnAdShown(AdType.Banner);

    /// <summary>
    /// Drops the flag that the service sends with a closed ad, as the plain ISource carries no
    /// value.
    /// </summary>
    public ISource OnBannerAdClosed() => new ClosedSource(Service.OnAdClosed(AdType.Banner));

    public ISource OnMrecAdShown() => Service.OnAdShown(AdType.Mrec);

    public ISource OnMrecAdClosed() => new ClosedSource(Service.OnAdClosed(AdType.Mrec));

    public bool OpenInterstitialAd(string placement) => Service.OpenInterAd(placement);

    public bool OpenRewardedAd(string placement) => Service.OpenRewardedAd(placement);

    public bool OpenBannerAd(string placement) => Service.OpenBannerAd(placement);

    /// <summary>
    /// Uses Instance?. rather than Service, so hiding a banner when no service exists is a no-op
    /// instead of an exception.
    /// </summary>
    public void HideBannerAd() => AppodealAdsService.Instance?.HideBannerAd();

    public bool OpenMrecAd(string placement, Vector2 position) => Service.OpenMrecAd(placement, position);

    public void HideMrecAd() => AppodealAdsService.Instance?.HideMrecAd();

    public void SetUserProperty(string key, string value) => AppodealAdsService.Instance?.SetUserProperty(key, value);

    public void SetUserProperty(string key, int value) => AppodealAdsService.Instance?.SetUserProperty(key, value);

    public void PassAppsflyerAttributionId(string? attributionId) => AppodealAdsService.Instance?.PassAppsflyerAttributionId(attributionId);

    public void PassSearchKeywords(string? keywords) => AppodealAdsService.Instance?.PassSearchKeywords(keywords);

    public List<AdNetwork> GetAdNetworks()
    {
        // Fetched once, before the conversion, so that the networks are all judged against the
        // same list.
        var disabled = Service.GetDisabledNetworks();
        // The service reports the ids that are off, so the test is inverted: with networks a and b
        // and only b disabled, a comes out enabled and b does not.
        return Service.GetNetworks().ConvertAll(network => new AdNetwork(network, !disabled.Contains(network)));
    }

    /// <summary>
    /// An id the service does not know also counts as enabled, because only the disabled list is
    /// consulted.
    /// </summary>
    public bool IsAdNetworkEnabled(string networkId) => !Service.GetDisabledNetworks().Contains(networkId);

    public void SetAdNetworkEnabled(string networkId, bool enabled) => Service.SetNetworkEnabled(networkId, enabled);

    public bool IsAdTestModeEnabled() => Service.IsTestModeEnabled();

    public void SetAdTestModeEnabled(bool enabled) => Service.SetTestModeEnabled(enabled);

    public bool IsAdLoggingEnabled() => Service.IsLoggingEnabled();

    public void SetAdLoggingEnabled(bool enabled) => Service.SetLoggingEnabled(enabled);

    public void SetFullscreenAdInterval(int seconds) => Service.SetFullscreenAdInterval(seconds);

    public void SetPlacementsSettings(List<AdPlacementSettings> settings) => Service.SetPlacementsSettings(settings);

    public AdPlacementSettings? FindAdPlacementSettings(string placement) => Service.FindAdPlacementSettings(placement);

    public bool IsPlacementOpen(string placement) => Service.IsPlacementOpen(placement);

    public string GetSessionId() => Service.InstanceId;

    public long GetSessionUptime() => Service.SessionUptime;

    /// <summary>An ad that shares the screen just ends, however it was watched.</summary>
    private sealed class ClosedSource(ISource<bool> closed) : ISource
    {
        /// <summary>
        /// The returned subscription is the inner one, so disposing it detaches the receiver from
        /// the wrapped source.
        /// </summary>
        public IDisposable Subscribe(Action receiver) => closed.Subscribe(_ => receiver());
    }
}
