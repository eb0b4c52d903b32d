using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>
/// Ads for our own game, shown in its window: short full-screen ones and a quiet banner. It can be told to be slow, to have
/// no ads, to fail or to stay silent, so that everything that waits for an ad can be tried.
/// </summary>
public sealed class HouseAds : IAdDevice
{
    /// <summary>The network that these ads belong to.</summary>
    public const string Network = "house";

    private readonly HashSet<string> _disabledNetworks = [];
    private IReadOnlyCollection<AdFormat> _formats = [];
    private double _readyAt;
    private bool _isLogging;
    private bool _isTesting;
    private string? _bannerPlacement;
    private int _shown;

    public event Action<AdFormat>? Shown;

    public event Action<AdFormat>? ShowFailed;

    public event Action<AdFormat, bool>? Closed;

    public event Action<AdImpression>? Seen;

    public float BannerHeight => HouseBanner.Room;

    /// <summary>What the ads say, one after the other. The game puts them into the player's language.</summary>
    public Func<IReadOnlyList<HouseAdText>> Texts { get; set; } = static () => [new("Ad", ThisGame.Name, "Time for a game?")];

    /// <summary>The game that they are for.</summary>
    public HouseAdBrand Brand { get; set; } = new(ThisGame.Name, Color.Hex("#4255D6"), new(Color.Hex("#6175EE"), Color.Hex("#3B4CC4")), (3, 7), (5, 5), (4, 6));

    /// <summary>Seconds that each ad takes to load.</summary>
    public double LoadingTime { get; set; }

    /// <summary>Off: there is no network, or nothing to show.</summary>
    public bool HasAds { get; set; } = true;

    /// <summary>Lets every ad fail at the moment when it should appear.</summary>
    public bool FailsToShow { get; set; }

    /// <summary>Takes every request and never comes back to it.</summary>
    public bool NeverAnswers { get; set; }

    /// <summary>What each ad earns. Ours earn nothing.</summary>
    public double Revenue { get; set; }

    /// <summary>What the game has told about the player. Our ads are the same for everybody.</summary>
    public Dictionary<string, object> Targeting { get; } = [];

    /// <summary>The full-screen ad in the window, if any.</summary>
    public HouseAdScreen? Screen { get => field is { IsDestroyed: false } ? field : null; private set; }

    /// <summary>The banner in the window, if any.</summary>
    public HouseBanner? Banner { get => field is { IsLeaving: false } ? field : null; private set; }

    public async Task<IReadOnlyList<string>> Initialize(string appKey, IReadOnlyCollection<AdFormat> formats)
    {
        if (NeverAnswers)
            await Task.Delay(Timeout.Infinite);
        _formats = formats;
        Load();
        await Clock.Delay(0);
        ShowBanner().Forget();
        return HasAds ? [] : ["there are no ads"];
    }

    public void SetLogging(bool enabled) => _isLogging = enabled;

    public void SetTesting(bool enabled) => _isTesting = enabled;

    public void DisableNetwork(string networkId) => _disabledNetworks.Add(networkId);

    public void SetFilter(string key, object value) => Targeting[key] = value;

    public void SetExtraData(string key, string value) => Targeting[key] = value;

    public bool CanShow(AdFormat format, string placement) => HasAdsFor(format) && Screen is null && Clock.RealTime >= _readyAt;

    public bool Show(AdFormat format, string placement, Vector2 position = default)
    {
        if (format == AdFormat.Banner)
        {
            _bannerPlacement = placement;
            ShowBanner().Forget();
            return HasAdsFor(format);
        }

        if (!CanShow(format, placement))
            return false;
        if (!NeverAnswers)
            ShowFullScreen(format, placement);
        return true;
    }

    public void Hide(AdFormat format)
    {
        if (format != AdFormat.Banner)
            return;
        _bannerPlacement = null;
        Banner?.Leave();
    }

    /// <remarks>There are no medium rectangles among our ads.</remarks>
    private bool HasAdsFor(AdFormat format) =>
        HasAds && format != AdFormat.Mrec && _formats.Contains(format) && !_disabledNetworks.Contains(Network);

    private void Load() => _readyAt = Clock.RealTime + LoadingTime;

    private void ShowFullScreen(AdFormat format, string placement)
    {
        Load();
        if (FailsToShow)
        {
            Log($"{format} failed at {placement}");
            ShowFailed?.Invoke(format);
            return;
        }

        Screen = HouseAdScreen.Open(NextText(), Brand, format == AdFormat.Rewarded, finished => Closed?.Invoke(format, finished));
        Report(format, placement);
    }

    /// <summary>Shows the banner that is wanted, once it is loaded. One that stands already goes on standing.</summary>
    private async Task ShowBanner()
    {
        if (Clock.RealTime < _readyAt)
            await Clock.Delay(_readyAt - Clock.RealTime);
        if (_bannerPlacement is not { } placement || NeverAnswers || FailsToShow || !HasAdsFor(AdFormat.Banner) || Banner is not null)
            return;
        Banner = HouseBanner.Open(NextText(), Brand);
        Report(AdFormat.Banner, placement);
    }

    private HouseAdText NextText()
    {
        var texts = Texts();
        return texts[_shown++ % texts.Count];
    }

    private void Report(AdFormat format, string placement)
    {
        Log($"{format} shown at {placement}");
        Shown?.Invoke(format);
        if (!_isTesting)
            Seen?.Invoke(new(Network, $"house_{format}".ToLowerInvariant(), format.ToString().ToLowerInvariant(), Revenue, "USD", placement, "exact"));
    }

    private void Log(string message)
    {
        if (_isLogging)
            EngineLog.Info($"house ads: {message}");
    }
}
