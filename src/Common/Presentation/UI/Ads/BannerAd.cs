/*
 * Shows, hides and measures a banner through the running application's ads model. Show hands the
 * model's signals to a new PlacedAdShow, which subscribes before it opens the ad and passes them
 * on to the viewer. Destroy is final: a later Show returns null.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Logs;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <inheritdoc cref="IBannerAd"/>
public sealed class BannerAd : IBannerAd
{
    private readonly IAdsModel _adsModel = RunningAds.CreateModel();
    private bool _destoryed;

    /// <summary>The strip of the window's lower edge that it needs, in reference units; none for a player without banners.</summary>
    public float Height => _adsModel.IsAdsEnabled() && !_adsModel.IsAdRemoved(AdType.Banner) ? AdPlatform.Device.BannerHeight : 0;

    public IDisposable? Show(string placement, IBannerAdViewer viewer)
    {
        if (_destoryed)
        {
            Log.PublicWarning("banner ad is destroyed");
            return null;
        }

        // With ads disabled or banners removed nothing is opened, yet the caller still gets an
        // object to dispose.
        return new PlacedAdShow(
            _adsModel.OnBannerAdShown(),
            _adsModel.OnBannerAdClosed(),
            () => viewer.OnBannerShown(placement),
            () => viewer.OnBannerClosed(placement)).Start(_adsModel, AdType.Banner, () => _adsModel.OpenBannerAd(placement));
    }

    public void Hide() => _adsModel.HideBannerAd();

    public void Destroy()
    {
        Hide();
        _destoryed = true;
    }
}
