/*
 * Decides whether the player may see ads, by weighing what the ads repository reports against
 * active purchases, and passes the other calls straight to that repository. Test mode outranks
 * purchases and removed ad types alike. Ad state stays in the repository; this class adds only a
 * source that sends out the network list after networks are switched here.
 */
using System.Numerics;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc />
public sealed class AdsModel(IAdsRepository adsRepository, IPurchasesRepository purchasesRepository) : IAdsModel
{
    private const double PollingSeconds = 0.25;

    private readonly EventsSource<List<AdNetwork>> _onAdNetworksChanged = new();

    /// <summary>
    /// Test mode answers true at once, even when no ad is ready. Otherwise all three conditions
    /// must hold: a ready ad of a type that is not removed still gives false while a purchase is
    /// active.
    /// </summary>
    public bool IsAdAvailableForUser(AdType adType, string placement) =>
        IsAdTestModeEnabled()
        || (IsAdAvailable(adType, placement) && !IsAdRemoved(adType) && !purchasesRepository.HasActivePurchases());

    /// <summary>
    /// False only when a purchase is active and test mode is off; whether an ad is ready plays no
    /// part.
    /// </summary>
    public bool IsAdsEnabled() => !purchasesRepository.HasActivePurchases() || IsAdTestModeEnabled();

    public void HideAds()
    {
        HideBannerAd();
        HideMrecAd();
    }

    /// <summary>
    /// The timer is in the unit of Clock.RealTime. With zero or less there is no wait, and the
    /// answer is the state right now. Only readiness counts here, not purchases or removed types.
    /// </summary>
    public async Task<bool> WaitForAd(AdType adType, string placement, float timer)
    {
        var deadline = Clock.RealTime + timer;
        while (!IsAdAvailable(adType, placement) && Clock.RealTime < deadline)
            await Clock.Delay(PollingSeconds);
        // Asked once more, because the loop may also end at the deadline, and the ad may have
        // become ready during the last pause.
        return IsAdAvailable(adType, placement);
    }

    public ISource<List<AdNetwork>> OnAdNetworksChanged() => _onAdNetworksChanged;

    public void ToggleAdNetwork(string networkId)
    {
        adsRepository.SetAdNetworkEnabled(networkId, !adsRepository.IsAdNetworkEnabled(networkId));
        // Read after the switch, so that subscribers get the list with the new state.
        _onAdNetworksChanged.Accept(GetAdNetworks());
    }

    public void DisableAllNetworks() => SetAllNetworksEnabled(false);

    public void EnableAllNetworks() => SetAllNetworksEnabled(true);

    public void ToggleAdTestMode() => adsRepository.SetAdTestModeEnabled(!IsAdTestModeEnabled());

    public void ToggleAdLogging() => SetAdLoggingEnabled(!IsAdLoggingEnabled());

    public float GetTimeSinceLastInterstitialAd() => adsRepository.GetTimeSinceLastInterstitialAd();

    public float GetTimeSinceLastRewardedAd() => adsRepository.GetTimeSinceLastRewardedAd();

    public void SetInterstitialCloseTime(float time) => adsRepository.SetInterstitialCloseTime(time);

    public void SetRewardedCloseTime(float time) => adsRepository.SetRewardedCloseTime(time);

    /// <summary>
    /// Readiness alone, as the repository sees it; IsAdAvailableForUser adds purchases, removed
    /// types and test mode.
    /// </summary>
    public bool IsAdAvailable(AdType adType, string placement) => adsRepository.IsAdAvailable(adType, placement);

    public bool IsAdRemoved(AdType adType) => adsRepository.IsAdRemoved(adType);

    public void RemoveAd(AdType adType, TimeSpan duration) => adsRepository.RemoveAd(adType, duration);

    public ISource OnRewardedVideoShown() => adsRepository.OnRewardedVideoShown();

    public ISource OnRewardedVideoAdShowFail() => adsRepository.OnRewardedVideoAdShowFail();

    public ISource<bool> OnRewardedVideoClosed() => adsRepository.OnRewardedVideoClosed();

    public ISource OnInterstitialVideoShown() => adsRepository.OnInterstitialVideoShown();

    public ISource OnInterstitialVideoAdShowFail() => adsRepository.OnInterstitialVideoAdShowFail();

    public ISource<bool> OnInterstitialVideoClosed() => adsRepository.OnInterstitialVideoClosed();

    public ISource OnBannerAdShown() => adsRepository.OnBannerAdShown();

    public ISource OnBannerAdClosed() => adsRepository.OnBannerAdClosed();

    public ISource OnMrecAdShown() => adsRepository.OnMrecAdShown();

    public ISource OnMrecAdClosed() => adsRepository.OnMrecAdClosed();

    public bool OpenInterstitialAd(string placement) => adsRepository.OpenInterstitialAd(placement);

    public bool OpenRewardedAd(string placement) => adsRepository.OpenRewardedAd(placement);

    public bool OpenBannerAd(string placement) => adsRepository.OpenBannerAd(placement);

    public void HideBannerAd() => adsRepository.HideBannerAd();

    public bool OpenMrecAd(string placement, Vector2 position) => adsRepository.OpenMrecAd(placement, position);

    public void HideMrecAd() => adsRepository.HideMrecAd();

    public List<AdNetwork> GetAdNetworks() => adsRepository.GetAdNetworks();

    public bool IsAdTestModeEnabled() => adsRepository.IsAdTestModeEnabled();

    public bool IsAdLoggingEnabled() => adsRepository.IsAdLoggingEnabled();

    public void SetAdLoggingEnabled(bool enabled) => adsRepository.SetAdLoggingEnabled(enabled);

    private void SetAllNetworksEnabled(bool enabled)
    {
        foreach (var network in GetAdNetworks())
            adsRepository.SetAdNetworkEnabled(network.Id, enabled);
        // Sent once after the loop, so subscribers get one finished list and not a half-switched
        // one for each network.
        _onAdNetworksChanged.Accept(GetAdNetworks());
    }
}
