using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The door to the ads.</summary>
public interface IAdsRepository
{
    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastInterstitialAd();

    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastRewardedAd();

    void SetInterstitialCloseTime(float time);

    void SetRewardedCloseTime(float time);

    /// <summary>Completes once ads can be asked for.</summary>
    Task Initialize(string appId);

    /// <summary>Whether the placement's rule allows an ad now, and one is loaded.</summary>
    bool IsAdAvailable(AdType adType, string placement);

    bool IsAdRemoved(AdType adType);

    void RemoveAd(AdType adType, TimeSpan duration);

    ISource OnRewardedVideoShown();

    ISource OnRewardedVideoAdShowFail();

    ISource<bool> OnRewardedVideoClosed();

    ISource OnInterstitialVideoShown();

    ISource OnInterstitialVideoAdShowFail();

    ISource<bool> OnInterstitialVideoClosed();

    ISource OnBannerAdShown();

    ISource OnBannerAdClosed();

    ISource OnMrecAdShown();

    ISource OnMrecAdClosed();

    bool OpenInterstitialAd(string placement);

    bool OpenRewardedAd(string placement);

    bool OpenBannerAd(string placement);

    void HideBannerAd();

    bool OpenMrecAd(string placement, Vector2 position);

    void HideMrecAd();

    List<AdNetwork> GetAdNetworks();

    bool IsAdNetworkEnabled(string networkId);

    void SetAdNetworkEnabled(string networkId, bool enabled);

    bool IsAdTestModeEnabled();

    void SetAdTestModeEnabled(bool enabled);

    bool IsAdLoggingEnabled();

    void SetAdLoggingEnabled(bool enabled);

    /// <summary>Sets the seconds between two full-screen ads.</summary>
    void SetFullscreenAdInterval(int seconds);

    void SetPlacementsSettings(List<AdPlacementSettings> settings);

    AdPlacementSettings? FindAdPlacementSettings(string placement);
}
