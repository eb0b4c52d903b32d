using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core.Flow;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Widgets.Ads;

/// <summary>A screen's place for a banner.</summary>
public sealed class BannerAdWidget : Component, IBannerAdViewer
{
    private readonly CompositeDisposable _disposables = new();
    private BannerAd? _bannerAd;

    public IBannerAdViewer? Viewer { get; set; }

    /// <summary>What ends above the banner's place. It keeps its size while banners come and go, so that nothing jumps.</summary>
    public Transform? Content { get; set; }

    public void Initialize()
    {
        _bannerAd = new();
        Content?.Fill(bottom: _bannerAd.Height);
    }

    public void ShowBanner(string placement)
    {
        _disposables.Clear();
        if (_bannerAd?.Show(placement, this) is { } show)
            _disposables.Add(show);
    }

    public void CloseBanner() => _bannerAd?.Hide();

    public void DestroyBanner() => _bannerAd?.Destroy();

    public void OnBannerShown(string placement) => Viewer?.OnBannerShown(placement);

    public void OnBannerClosed(string placement) => Viewer?.OnBannerClosed(placement);

    protected override void OnDestroyed() => _disposables.Dispose();
}
