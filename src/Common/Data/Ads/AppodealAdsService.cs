/*
 * Turns requests for ads into calls on the platform's ad device and tells the outcome through one
 * AdEvents per format. Create makes the single instance, and Initialize begins the session once,
 * which counts the run and connects the events, before it starts the device. Full-screen ads go
 * through OpenFullscreenAd, which asks IsAdAvailable and lets one ad be pending at a time; banners
 * and rectangles go straight to the device. Revenue is told on the device's thread and summed in
 * AdsServiceSharedStorage on the main one. Destroy disconnects everything, and Create may then be
 * called again.
 */
using System.Diagnostics;
using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using Kestrova.Engine.Tasks;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Data.Ads;

/// <summary>Decides which placement may show an ad now, and passes on what becomes of the ads.</summary>
public sealed partial class AppodealAdsService : IDisposable
{
    /// <summary>How long the device may take to show a full-screen ad that it has promised.</summary>
    private const double LongestOpening = 5;

    private static readonly string[] s_networks =
    [
        "a4g", "admob", "admob_mediation", "amazon", "applovin", "max", "appodeal", "bidmachine", "bidon", "bigo_ads", "criteo",
        "dt_exchange", "gam", "inmobi", "ironsource", "facebook", "mintegral", "mobilefuse", "mraid", "my_target", "notsy",
        "pangle", "smaato", "tapjoy", HouseAds.Network, "vast", "vungle", "yandex",
    ];

    private readonly IAdDevice _device = AdPlatform.Device;
    /// <summary>
    /// Also marks that the session has begun: Initialize calls BeginSession only while this is not
    /// running.
    /// </summary>
    private readonly Stopwatch _stopwatch = new();
    private readonly AdsServiceSharedStorage _sharedStorage = new();
    private readonly AdEvents _interstitial;
    private readonly AdEvents _rewarded;
    private readonly AdEvents _banner;
    private readonly AdEvents _mrec;
    private readonly AppodealAdRevenueListener _adRevenueListener;

    /// <summary>The full-screen ad that the device has promised and not shown yet.</summary>
    private object? _opening;

    /// <summary>
    /// Wires the full-screen events to the pending state, but nothing arrives from the device until
    /// BeginSession connects them.
    /// </summary>
    private AppodealAdsService()
    {
        (_interstitial, _rewarded) = (new(_device, AdFormat.Interstitial), new(_device, AdFormat.Rewarded));
        (_banner, _mrec) = (new(_device, AdFormat.Banner), new(_device, AdFormat.Mrec));
        _adRevenueListener = new(_device);
        foreach (var events in (AdEvents[])[_interstitial, _rewarded])
        {
            // An ad that failed to appear should not hold back the next one, so its tracked time
            // is dropped.
            events.ShowFailed.Subscribe(ResetFullscreenAdOpenTime);
            events.ShowFailed.Subscribe(EndOpening);
            events.Shown.Subscribe(EndOpening);
            // Closing ends the pending state too, in case no news of showing came before it.
            events.Closed.Subscribe(_ => EndOpening());
        }
    }

    /// <summary>Raised on the thread that the device tells it on.</summary>
    public event EventHandler<AdRevenueEventArgs> OnAdRevenueReceived
    {
        // Handlers are attached to the inner listener, so the sender they receive is that
        // listener, not this service.
        add => _adRevenueListener.OnAdRevenueReceived += value;
        remove => _adRevenueListener.OnAdRevenueReceived -= value;
    }

    /// <summary>A medium rectangle's size, in units of which 160 make an inch.</summary>
    public static Vector2 MrecRect => new(300, 250);

    /// <summary>
    /// Fractions of a pixel are cut off: 320 dots per inch give 600 by 500, and 401 give 751 by
    /// 626.
    /// </summary>
    public static Vector2 MrecRectPx => new((int)(MrecRect.X * Screen.DotsPerInch / 160), (int)(MrecRect.Y * Screen.DotsPerInch / 160));

    /// <summary>
    /// Null before Create and after Destroy.
    /// </summary>
    public static AppodealAdsService? Instance { get; private set; }

    /// <summary>Names this run to whoever counts the ads in it.</summary>
    public string InstanceId { get; } = Guid.NewGuid().ToString();

    /// <summary>Milliseconds since the ads were started.</summary>
    public long SessionUptime => _stopwatch.ElapsedMilliseconds;

    public static void Create() =>
        Instance = Instance is null ? new() : throw new InvalidOperationException("AppodealAdsService already instantiated!");

    public static void Destroy()
    {
        Instance?.Dispose();
        Instance = null;
    }

    /// <summary>Completes once ads can be asked for. A device that never answers never completes it, so nobody should wait without a limit.</summary>
    public async Task Initialize(string appKey, IReadOnlyCollection<AdType> adTypes)
    {
        // Repeated types collapse into one. An unknown type throws here, before the session is
        // counted.
        var formats = adTypes.Select(Format).ToHashSet();
        _device.SetLogging(IsLoggingEnabled());
        _device.SetTesting(IsTestModeEnabled());
        // A repeated Initialize must not count the run again or connect the events twice.
        if (!_stopwatch.IsRunning)
            BeginSession();

        // Errors, returned or thrown, are logged and go no further, so the task completes even
        // when the device could not start.
        try
        {
            foreach (var error in await _device.Initialize(appKey, formats))
                Log.PublicWarning($"appodeal_initialization_error:{error};");
        }
        catch (Exception exception)
        {
            Log.PublicWarning($"appodeal_initialization_error:{exception.Message};");
        }

        // The wait may end on another thread, so the rest is brought back to the main one.
        await MainThreadDispatcher.SwitchToMainThread();
        Log.PublicInfo($"appodeal_init has consent:{_sharedStorage.HasConsent}");
    }

    public bool OpenInterAd(string placement) => OpenFullscreenAd(AdType.Interstitial, AdFormat.Interstitial, placement);

    public bool OpenRewardedAd(string placement) => OpenFullscreenAd(AdType.Rewarded, AdFormat.Rewarded, placement);

    /// <summary>
    /// Neither the placement's rule nor a pending full-screen ad is looked at here; IsAdAvailable
    /// answers for the rule.
    /// </summary>
    public bool OpenBannerAd(string placement) => _device.Show(AdFormat.Banner, placement);

    public void HideBannerAd()
    {
        _device.Hide(AdFormat.Banner);
        // Hiding tells listeners of the closing itself, whether or not a banner was on screen.
        _banner.Closed.Accept(true);
    }

    /// <summary>Shows a medium rectangle in the middle of the window's width.</summary>
    /// <param name="position">In pixels, counted from the lower left. Only its height matters.</param>
    public bool OpenMrecAd(string placement, Vector2 position) => _device.Show(AdFormat.Mrec, placement, new(
        (int)(Screen.PixelWidth * 0.5f - MrecRectPx.X * 0.5f),
        (int)(Screen.PixelHeight - position.Y)));

    public void HideMrecAd()
    {
        _device.Hide(AdFormat.Mrec);
        _mrec.Closed.Accept(true);
    }

    /// <summary>
    /// Throws for a type without a format, such as None, as do the two methods below.
    /// </summary>
    public ISource OnAdShown(AdType adType) => Events(adType).Shown;

    public ISource OnAdShowFail(AdType adType) => Events(adType).ShowFailed;

    public ISource<bool> OnAdClosed(AdType adType) => Events(adType).Closed;

    /// <summary>
    /// Counts from now and replaces the stored time instead of adding to it: with 3 days left, a
    /// removal for 1 day leaves 1.
    /// </summary>
    public void RemoveInterstitialAds(TimeSpan duration) => _sharedStorage.InterstitialAdRemoveTime = WallClock.UtcNow + duration;

    public void RemoveBannerAds(TimeSpan duration)
    {
        // Stored before hiding, so listeners to the closing already find the banners removed.
        _sharedStorage.BannerAdRemoveTime = WallClock.UtcNow + duration;
        HideBannerAd();
    }

    public void RemoveMrecAds(TimeSpan duration)
    {
        _sharedStorage.MrecAdRemoveTime = WallClock.UtcNow + duration;
        HideMrecAd();
    }

    /// <summary>
    /// Opening an ad does not consult this, so whoever opens one has to ask first.
    /// </summary>
    public bool IsInterstitialAdsRemoved() => WallClock.UtcNow < _sharedStorage.InterstitialAdRemoveTime;

    public bool IsBannerAdsRemoved() => WallClock.UtcNow < _sharedStorage.BannerAdRemoveTime;

    public bool IsMrecAdsRemoved() => WallClock.UtcNow < _sharedStorage.MrecAdRemoveTime;

    /// <summary>
    /// A copy, so callers cannot change the shared list.
    /// </summary>
    public List<string> GetNetworks() => [.. s_networks];

    public List<string> GetDisabledNetworks() => [.. _sharedStorage.DisabledNetworks];

    /// <summary>Takes effect at the next start.</summary>
    public void SetNetworkEnabled(string networkId, bool enabled)
    {
        var disabled = _sharedStorage.DisabledNetworks;
        // Remove and Add tell whether the set changed; disabling a network twice writes once.
        if (enabled ? disabled.Remove(networkId) : disabled.Add(networkId))
            _sharedStorage.DisabledNetworks = disabled;
    }

    public bool IsLoggingEnabled() => _sharedStorage.IsLoggingEnabled;

    public void SetLoggingEnabled(bool enabled)
    {
        // Stored for the next Initialize, and passed on so that it also applies now.
        _sharedStorage.IsLoggingEnabled = enabled;
        _device.SetLogging(enabled);
    }

    public bool IsTestModeEnabled() => _sharedStorage.IsTestModeEnabled;

    public void SetTestModeEnabled(bool enabled)
    {
        _sharedStorage.IsTestModeEnabled = enabled;
        _device.SetTesting(enabled);
    }

    /// <param name="value">A text or a number.</param>
    public void SetUserProperty(string key, object value) => _device.SetFilter(key, value);

    public void SetUserExtraData(string key, string value)
    {
        if (string.IsNullOrEmpty(key) || string.IsNullOrEmpty(value))
            EngineLog.Warning($"appodeal_ads_manager: set user extra data has not valid args: key - {key}; value {value}");
        else
            _device.SetExtraData(key, value);
    }

    public void PassAppsflyerAttributionId(string? attributionId)
    {
        if (string.IsNullOrEmpty(attributionId))
            EngineLog.Warning("appodeal_ads_manager: appsflyer_id is null or empty");
        else
            _device.SetExtraData("attribution_id", attributionId);
    }

    public void PassSearchKeywords(string? keywords)
    {
        if (string.IsNullOrEmpty(keywords))
            EngineLog.Warning("appodeal_ads_manager: keywords is null or empty");
        else
            _device.SetExtraData("keywords", keywords);
    }

    public List<ReceivedAdRevenue> GetReceivedAdRevenue() =>
        AdsServiceSharedStorage.AdRevenueReceivedTotal.ConvertAll(static total => new ReceivedAdRevenue(total.Currency, total.Revenue));

    /// <summary>
    /// Call it right after GetReceivedAdRevenue, in the same step on the main thread; revenue
    /// collected between the two would be erased unreported.
    /// </summary>
    public void ClearReceivedAdRevenue() => AdsServiceSharedStorage.AdRevenueReceivedTotal = [];

    /// <summary>
    /// The device is not owned here and outlives this instance. Left connected, it would keep this
    /// instance collecting, and a later one would add the same revenue again.
    /// </summary>
    public void Dispose()
    {
        OnAdRevenueReceived -= CollectRevenue;
        _adRevenueListener.Disconnect();
        foreach (var events in (AdEvents[])[_banner, _mrec, _interstitial, _rewarded])
            events.Disconnect();
    }

    private static AdFormat Format(AdType adType) => adType switch
    {
        AdType.Interstitial => AdFormat.Interstitial,
        AdType.Rewarded => AdFormat.Rewarded,
        AdType.Banner => AdFormat.Banner,
        AdType.Mrec => AdFormat.Mrec,
        _ => throw new ArgumentException("undefind ad type", nameof(adType)),
    };

    /// <summary>
    /// Format throws for unknown types, so the last arm is reached for Mrec alone.
    /// </summary>
    private AdEvents Events(AdType adType) => Format(adType) switch
    {
        AdFormat.Interstitial => _interstitial,
        AdFormat.Rewarded => _rewarded,
        AdFormat.Banner => _banner,
        _ => _mrec,
    };

    /// <summary>Counts this run, for the placements that wait for a later one, and listens from now on.</summary>
    private void BeginSession()
    {
        _stopwatch.Start();
        // The local calendar day, unlike the removal times, which are in UTC.
        var today = DateOnly.FromDateTime(WallClock.Now).DayNumber;
        _sharedStorage.AdSession++;
        // Compares with the previous run's day, so LastActiveDay must be written afterwards. A
        // second run on the same day makes 2; a different day, even an earlier one, starts again
        // at 1.
        _sharedStorage.DailyAdSession = _sharedStorage.LastActiveDay == today ? _sharedStorage.DailyAdSession + 1 : 1;
        _sharedStorage.LastActiveDay = today;

        // Connected before the device is initialised, so nothing it tells while starting is
        // missed.
        _adRevenueListener.Connect();
        OnAdRevenueReceived += CollectRevenue;
        foreach (var events in (AdEvents[])[_banner, _mrec, _interstitial, _rewarded])
            events.Connect();
        foreach (var network in _sharedStorage.DisabledNetworks)
        {
            _device.DisableNetwork(network);
            Log.PublicInfo($"appodeal_init disable network {network}");
        }
    }

    private bool OpenFullscreenAd(AdType adType, AdFormat format, string placement)
    {
        // While one ad is pending, a second is refused without asking the device.
        if (_opening is not null || !IsAdAvailable(adType, placement))
        {
            Log.PublicWarning($"Appodeal SDK: {format.ToString().ToLowerInvariant()} ad is not ready.");
            return false;
        }

        // Tracked before Show: a failure told in the meantime resets the time, and tracking later
        // would undo that.
        TrackFullscreenAdOpenTime(adType);
        // A fresh object identifies this attempt. It is set before Show, so news that ends the
        // attempt is not overwritten.
        var opening = _opening = new();
        var isOnItsWay = _device.Show(format, placement);
        if (isOnItsWay)
            GiveUpLater(opening, format).Forget();
        else
            EndOpening();
        return isOnItsWay;
    }

    /// <summary>Whoever waits for an ad that never appears hears of a failure.</summary>
    private async Task GiveUpLater(object opening, AdFormat format)
    {
        await Clock.Delay(LongestOpening);
        // The attempt is over, or another has taken its place. If one ad opens at 0 and shows at
        // 2, and another opens at 4, the first one's check at 5 finds a different object and
        // leaves the second alone.
        if (_opening != opening)
            return;
        Log.PublicWarning($"Appodeal SDK: {format.ToString().ToLowerInvariant()} ad did not appear.");
        // Hidden first, so an ad already reported as failed does not turn up late. The failure
        // then resets the timer and ends the pending state through the constructor's
        // subscriptions.
        _device.Hide(format);
        (format == AdFormat.Rewarded ? _rewarded : _interstitial).ShowFailed.Accept();
    }

    private void EndOpening() => _opening = null;

    /// <summary>
    /// Reading, adding and writing run as one step on the main thread, so two impressions cannot
    /// overwrite each other's sum. With 0.50 stored for a currency, 0.02 more makes 0.52; a new
    /// currency gets its own entry.
    /// </summary>
    private void CollectRevenue(object? sender, AdRevenueEventArgs received) => AdEvents.OnMainThread(() =>
    {
        var totals = AdsServiceSharedStorage.AdRevenueReceivedTotal;
        var total = totals.Find(total => total.Currency == received.CurrencyCode);
        if (total is null)
            totals.Add(total = new() { Currency = received.CurrencyCode });
        total.Revenue += received.Revenue;
        // The list is a parsed copy, so the sum is lost unless it is assigned back.
        AdsServiceSharedStorage.AdRevenueReceivedTotal = totals;
    }).Forget();
}
