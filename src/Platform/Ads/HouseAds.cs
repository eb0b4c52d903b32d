using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Platform.Ads;

/// <summary>
/// Short full-screen ads for our own game, shown in its window. There are no banners, which would only take room from the
/// board. It can be told to be slow, to have no ads or to fail, so that everything that waits for an ad can be tried.
/// </summary>
public sealed class HouseAds : IAdDevice
{
    private double _readyAt;
    private HouseAdScreen? _screen;
    private int _shown;

    public event Action<AdFormat>? Shown;

    public event Action<AdFormat>? ShowFailed;

    public event Action<AdFormat, bool>? Closed;

    public IReadOnlyList<string> Networks { get; } = ["house"];

    /// <summary>What the ads say, one after the other. The game puts them into the player's language.</summary>
    public Func<IReadOnlyList<HouseAdText>> Texts { get; set; } = static () => [new("Zandle", "Pair the numbers, clear the board")];

    /// <summary>Seconds that each ad takes to load.</summary>
    public double LoadingTime { get; set; }

    public bool HasAds { get; set; } = true;

    /// <summary>Lets every ad fail at the moment when it should appear.</summary>
    public bool FailsToShow { get; set; }

    /// <summary>The ad on the screen, if any.</summary>
    public HouseAdScreen? Screen => _screen is { IsDestroyed: false } ? _screen : null;

    public async Task Initialize(string appKey)
    {
        Load();
        await Clock.Delay(0);
    }

    public bool CanShow(AdFormat format, string placement) =>
        HasAds && format is AdFormat.Interstitial or AdFormat.Rewarded && HasAds && Screen is null && Clock.RealTime >= _readyAt;

    public bool Show(AdFormat format, string placement, Vector2 position = default)
    {
        if (!CanShow(format, placement))
            return false;
        Load();
        if (FailsToShow)
        {
            ShowFailed?.Invoke(format);
            return true;
        }

        var texts = Texts();
        _screen = HouseAdScreen.Open(texts[_shown++ % texts.Count], format == AdFormat.Rewarded, finished => Closed?.Invoke(format, finished));
        Shown?.Invoke(format);
        return true;
    }

    public void Hide(AdFormat format)
    {
        if (format is AdFormat.Banner or AdFormat.Mrec)
            Closed?.Invoke(format, true);
    }

    private void Load() => _readyAt = Clock.RealTime + LoadingTime;
}

/// <summary>What one ad says.</summary>
public sealed record HouseAdText(string Title, string Text);
