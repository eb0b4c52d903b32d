using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>The ads as screens and models reach them: which may be shown to this player, and what becomes of them.</summary>
public interface IAdsModel
{
    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastInterstitialAd();

    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastRewardedAd();

    /// <param name="time">Real seconds since the start.</param>
    void SetInterstitialCloseTime(float time);

    /// <param name="time">Real seconds since the start.</param>
    void SetRewardedCloseTime(float time);

    /// <summary>Whether an ad is ready and this player is to see ads of its kind.</summary>
    bool IsAdAvailableForUser(AdType adType, string placement);

    bool IsAdsEnabled();

    void HideAds();

    /// <summary>Whether an ad is ready, whoever the player is.</summary>
    bool IsAdAvailable(AdType adType, string placement);

    /// <summary>Waits until an ad is ready, for no longer than the real seconds given.</summary>
    Task<bool> WaitForAd(AdType adType, string placement, float timer);

    bool IsAdRemoved(AdType adType);

    void RemoveAd(AdType adType, TimeSpan duration);

    ISource OnRewardedVideoShown();

    ISource OnRewardedVideoAdShowFail();

    /// <summary>Tells whether the ad was watched to its end.</summary>
    ISource<bool> OnRewardedVideoClosed();

    ISource OnInterstitialVideoShown();

    ISource OnInterstitialVideoAdShowFail();

    ISource<bool> OnInterstitialVideoClosed();

    ISource OnBannerAdShown();

    ISource OnBannerAdClosed();

    ISource OnMrecAdShown();

    ISource OnMrecAdClosed();

    /// <summary>False when the ad could not be started.</summary>
    bool OpenInterstitialAd(string placement);

    /// <summary>False when the ad could not be started.</summary>
    bool OpenRewardedAd(string placement);

    bool OpenBannerAd(string placement);

    void HideBannerAd();

    /// <param name="position">A point on the screen, in pixels.</param>
    bool OpenMrecAd(string placement, Vector2 position);

    void HideMrecAd();

    /// <summary>All networks, after each change of one.</summary>
    ISource<List<AdNetwork>> OnAdNetworksChanged();

    List<AdNetwork> GetAdNetworks();

    void ToggleAdNetwork(string networkId);

    void DisableAllNetworks();

    void EnableAllNetworks();

    bool IsAdTestModeEnabled();

    void ToggleAdTestMode();

    bool IsAdLoggingEnabled();

    void ToggleAdLogging();

    void SetAdLoggingEnabled(bool enabled);
}
