/*
 * Decides whether a placement may show an ad from its stored rule, the run counts and the time of
 * the last full-screen ad. IsAdAvailable asks IsBlocked first, then the interval timer for
 * interstitials, and last the device. OpenFullscreenAd feeds the timer through
 * TrackFullscreenAdOpenTime, and a failed show resets it. The run counts come from _sharedStorage
 * and include this run only once Initialize has counted it.
 */
using System.Globalization;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Data.Ads;

/// <summary>When a placement may show an ad: what its rule says, and how long ago the last full-screen ad was.</summary>
public sealed partial class AppodealAdsService
{
    private readonly Dictionary<string, AdPlacementSettings> _adPlacementsSettings = [];

    /// <summary>
    /// None means that no full-screen ad has been tracked since the start or the last reset. It
    /// always changes together with _fullscreenAdShownAt.
    /// </summary>
    private AdType _lastShownFullscreenAdType;
    private float _fullscreenAdShownAt;
    private int _fullscreenAdInterval;

    private static float RealTime => (float)Clock.RealTime;

    /// <summary>Sets the seconds between two full-screen ads, where a placement has no interval of its own.</summary>
    public void SetFullscreenAdInterval(int seconds) => _fullscreenAdInterval = seconds;

    /// <summary>Adds or replaces the rules of the placements named; others keep theirs.</summary>
    public void SetPlacementsSettings(IEnumerable<AdPlacementSettings> settings)
    {
        foreach (var incoming in settings)
        {
            // Values are copied into an object of our own, so the caller's object is not kept, and
            // settings fetched earlier show the new rule. If a placement comes twice, the later
            // entry wins.
            if (!_adPlacementsSettings.TryGetValue(incoming.Placement, out var stored))
                _adPlacementsSettings.Add(incoming.Placement, stored = new(incoming.Placement));
            Copy(incoming, stored);
        }
    }

    public AdPlacementSettings? FindAdPlacementSettings(string placement) => _adPlacementsSettings.GetValueOrDefault(placement);

    /// <summary>Whether the placement has a rule, and that allows an ad today.</summary>
    public bool IsPlacementOpen(string placement) => FindAdPlacementSettings(placement) is { } settings && !IsBlocked(settings);

    public bool IsAdAvailable(AdType adType, string placement)
    {
        // A placement without a rule is logged but not refused, whereas IsPlacementOpen answers
        // false for it.
        if (FindAdPlacementSettings(placement) is not { } settings)
            Log.PublicInfo($"there are no settings for placement {placement}");
        else if (IsBlocked(settings))
            return false;

        // The interval holds back interstitials but not rewarded ads, though a rewarded ad does
        // restart it.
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
            // IsAdAvailable has already refused a sleeping placement through IsBlocked; this check
            // serves direct callers.
            if (settings.IsWakeUpTimeEnabled && RealTime < settings.WakeUpTime)
            {
                Log.PublicInfo("wake up timer is not expire;");
                return true;
            }

            // For the first ad the wake-up time stands in for the interval. With wake-up at 30 and
            // an interval of 60, an ad may come at 30; without this branch it would wait until 60.
            if (settings.IsWakeUpTimeEnabled && _lastShownFullscreenAdType == AdType.None)
            {
                Log.PublicInfo("wake up time is expire and no fullscreen ad has been seen; ready to show an ad;");
                return false;
            }

            // A rewarded ad's own interval goes first, then the placement's, then the general one.
            // With 90, 30 and 60 set, the wait is 90 after a rewarded ad and 30 after an
            // interstitial.
            if (settings.IsRewardedFullscreenIntervalEnabled && _lastShownFullscreenAdType == AdType.Rewarded)
                interval = settings.RewardedFullscreenInterval;
            else if (settings.IsFullscreenIntervalEnabled)
                interval = settings.FullscreenInterval;
        }

        // An ad tracked at 100 with an interval of 30 keeps the timer active at 129 but no longer
        // at 130. With no ad tracked, the time counts from the clock's zero.
        var elapsed = RealTime - _fullscreenAdShownAt;
        var isActive = elapsed < interval;
        Log.PublicInfo(string.Create(CultureInfo.InvariantCulture, $"is fullscreen ad timer active: {isActive} = (({elapsed}) < {interval})"));
        return isActive;
    }

    public void TrackFullscreenAdOpenTime(AdType adType) => (_lastShownFullscreenAdType, _fullscreenAdShownAt) = (adType, RealTime);

    /// <summary>As if no full-screen ad had been shown in this run.</summary>
    public void ResetFullscreenAdOpenTime() => (_lastShownFullscreenAdType, _fullscreenAdShownAt) = (AdType.None, 0);

    /// <summary>
    /// Placement is left out because it is the dictionary's key and already equal. A new setting
    /// must be added here, or it would never reach the stored rule.
    /// </summary>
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
        // The first reason that fits is logged; the order affects the message, not the answer.
        // Limits are exclusive: blocked until session 3 refuses sessions 1 and 2 and lets 3
        // through.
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
}
