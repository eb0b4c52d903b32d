using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The door to the ads.</summary>
public interface IAdsRepository
{
    /// <summary>Raised for every ad that was seen, on whichever thread tells of it.</summary>
    event EventHandler<AdRevenueEventArgs> OnAdRevenueReceived;

    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastInterstitialAd();

    /// <summary>Real seconds.</summary>
    float GetTimeSinceLastRewardedAd();

    /// <summary>Who chooses the networks, for the attribution service.</summary>
    AppsflyerAdRevenueMediationNetworkType GetAppsflyerAdRevenueMediationNetworkType();

    void SetInterstitialCloseTime(float time);

    void SetRewardedCloseTime(float time);

    /// <summary>Completes once ads can be asked for, which may be never: do not wait without a limit.</summary>
    Task Initialize(string appId, params AdType[] adTypes);

    /// <summary>Whether the placement's rule allows an ad now, and one is loaded.</summary>
    bool IsAdAvailable(AdType adType, string placement);

    bool IsAdRemoved(AdType adType);

    void RemoveAd(AdType adType, TimeSpan duration);

    /// <summary>What the ads have earned since it was last cleared, by currency.</summary>
    List<ReceivedAdRevenue> GetReceivedAdRevenue();

    void ClearReceivedAdRevenue();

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

    /// <summary>Tells something about the player by which ads may be chosen.</summary>
    void SetUserProperty(string key, string value);

    /// <inheritdoc cref="SetUserProperty(string, string)"/>
    void SetUserProperty(string key, int value);

    void PassAppsflyerAttributionId(string? attributionId);

    void PassSearchKeywords(string? keywords);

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

    /// <summary>Whether it makes sense to wait for an ad there: the placement has a rule, and that allows one now.</summary>
    bool IsPlacementOpen(string placement);

    /// <summary>Names this run to whoever counts the ads in it.</summary>
    string GetSessionId();

    /// <summary>Milliseconds since the ads were started.</summary>
    long GetSessionUptime();
}
