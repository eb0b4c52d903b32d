/*
 * Passes each ad impression to Firebase and AppsFlyer as it arrives, and sends the revenue
 * gathered by the ads repository to Facebook when SendReceivedAdRevenue is called. Initialize has
 * to come first: it reads the day number that both paths use and subscribes to the impressions.
 * The player preferences hold the last reported day and the failure flag, which together decide
 * whether a report may go out.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Analytics;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors;

/// <inheritdoc cref="IAdRevenueTrackingModel"/>
/// <remarks>The daily report follows a strict rhythm: once a day has been missed, there is no other, for its numbers would mislead.</remarks>
/// <param name="clientVersion">The version of the game.</param>
public sealed class AdRevenueTrackingModel(
    IFacebookRepository facebookRepository,
    IFirebaseRepository firebaseRepository,
    IAppsflyerRepository appsflyerRepository,
    IAdsRepository adsRepository,
    IPlayerPrefsRepository playerPrefsRepository,
    IDayTracker dayTracker,
    string clientVersion) : IAdRevenueTrackingModel
{
    private const int CustomAdImpressionDays = 8;
    private const int SendingAdRevenueDaysLimit = 7;
    private const string IaaCollectorVersion = "1.2";

    /// <summary>
    /// Read once in Initialize, so it stays the same when midnight passes during play. Before that
    /// it is 0, and CanSend refuses.
    /// </summary>
    private int _currentNDay;
    private bool _initialized;

    /// <summary>
    /// On day 3 with the last report on day 2 this is 1, the one value that CanSend accepts. After
    /// a report it is 0, which stops a second one on the same day.
    /// </summary>
    private int DaysSinceLastReport => _currentNDay - playerPrefsRepository.LastTrackedNDayOfSentAdRevenue;

    public void Initialize()
    {
        // A second subscription would log each impression twice.
        if (_initialized)
            return;
        _currentNDay = dayTracker.GetCurrentNDay();
        adsRepository.OnAdRevenueReceived += OnAdRevenueReceived;
        if (IsRhythmBroken())
        {
            // This class sets the flag but does not clear it, and CanSend refuses for as long as
            // it is set.
            playerPrefsRepository.IsAdRevenueSendingScriptFailed = true;
            LogInfo("ad revenue sending script failed;");
        }

        _initialized = true;
    }

    public void SendReceivedAdRevenue()
    {
        if (!CanSend())
        {
            Log.PublicWarning("AdRevenueTrackingModel: cannot send received ad revenue;");
            return;
        }

        foreach (var received in adsRepository.GetReceivedAdRevenue())
            Send((float)received.Revenue, received.Currency.ToUpperInvariant());
        // Both lines wait for the whole loop: if a send throws, the revenue is kept and the day is
        // not marked as reported.
        adsRepository.ClearReceivedAdRevenue();
        playerPrefsRepository.LastTrackedNDayOfSentAdRevenue = _currentNDay;
    }

    public void Dispose()
    {
        // Without Initialize there is no subscription to take back.
        if (_initialized)
            adsRepository.OnAdRevenueReceived -= OnAdRevenueReceived;
    }

    private static void LogInfo(string message) => Log.PublicInfo($"AdRevenueTrackingModel: {message}");

    /// <summary>
    /// Broken from day 8 on, or when the gap is 2 or more: day 4 after a report on day 3 is fine,
    /// after one on day 2 it is not. A gap of 0 or 1 passes here, as today's report may still come.
    /// </summary>
    private bool IsRhythmBroken()
    {
        var isOver = IsFirstWeekOver();
        if (DaysSinceLastReport < 2)
            return isOver;
        LogInfo($"incorrect ad revenue tracking interval {DaysSinceLastReport}");
        return true;
    }

    /// <summary>
    /// Each condition is looked at before the answer is formed, so the log names all the reasons
    /// and not just the first. What passes is a day from 1 to 7, exactly one day after the last
    /// report, with no failure flag.
    /// </summary>
    private bool CanSend()
    {
        var hasFailed = playerPrefsRepository.IsAdRevenueSendingScriptFailed;
        if (hasFailed)
            LogInfo("ad revenue sending script failed.");
        if (_currentNDay < 1)
            LogInfo("current day is 0 or less.");
        var isOver = IsFirstWeekOver();
        if (DaysSinceLastReport != 1)
            LogInfo($"incorrect ad revenue tracking interval {DaysSinceLastReport}");
        return !hasFailed && _currentNDay >= 1 && !isOver && DaysSinceLastReport == 1;
    }

    private bool IsFirstWeekOver()
    {
        if (_currentNDay <= SendingAdRevenueDaysLimit)
            return false;
        LogInfo($"current day is {_currentNDay} > {SendingAdRevenueDaysLimit} (limit).");
        return true;
    }

    private void Send(float revenue, string currency)
    {
        var meta = new Dictionary<string, object>
        {
            ["retentionDay"] = $"d{_currentNDay}_retention",
            ["sdkVersion"] = facebookRepository.GetSdkVersion(),
            ["clientVersion"] = clientVersion,
            ["fb_currency"] = currency,
            ["trace_id"] = Guid.NewGuid().ToString(),
            ["client"] = "Android",
            ["iAAcollectorVersion"] = IaaCollectorVersion,
        };
        facebookRepository.LogPurchase(revenue, currency, meta);
        // The extra keys go into a copy, so meta stays as it was sent with the purchase and is
        // logged that way below. Both events share one trace_id.
        facebookRepository.LogConversionEvent("Purchase", new(meta) { ["value"] = revenue, ["currency"] = currency });
        foreach (var (key, value) in meta)
            Log.PublicInfo($"ad revenue arg {key}: {value}");
    }

    /// <summary>Comes on whichever thread tells of the ad, and changes nothing here.</summary>
    private void OnAdRevenueReceived(object? sender, AdRevenueEventArgs ad)
    {
        LogImpression(ad);
        appsflyerRepository.LogAdRevenue(new(
            adsRepository.GetAppsflyerAdRevenueMediationNetworkType(),
            ad.NetworkName,
            ad.Revenue,
            ad.CurrencyCode,
            ad.CountryCode,
            ad.AdUnitIdentifier,
            ad.Placement,
            ad.AdType,
            ad.RevenuePrecision,
            ad.NetworkPlacement,
            ad.DspName));
    }

    private void LogImpression(AdRevenueEventArgs ad)
    {
        var impression = new Dictionary<string, object>
        {
            ["ad_platform"] = ad.AdPlatform,
            ["ad_source"] = ad.NetworkName,
            ["ad_unit_name"] = ad.AdUnitName ?? ad.AdUnitIdentifier,
            ["ad_format"] = ad.AdType,
            ["value"] = ad.Revenue,
            ["currency"] = ad.CurrencyCode,
            ["session_id"] = adsRepository.GetSessionId(),
            ["session_uptime"] = adsRepository.GetSessionUptime(),
        };
        firebaseRepository.LogEvent("ad_impression", impression);
        firebaseRepository.LogEvent("custom_ad_impression", impression);
        // One more event for each day number below the current day, at most eight: day 0 sends
        // none, day 3 sends afterd0 to afterd2, and day 20 sends afterd0 to afterd7.
        for (var day = 0; day < Math.Min(_currentNDay, CustomAdImpressionDays); day++)
            firebaseRepository.LogEvent($"custom_ad_impression_afterd{day}", impression);
    }
}
