/*
 * Starts a new VideoAdShow for a fixed placement at each call.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <inheritdoc cref="IInterstitialVideoAd"/>
public sealed class InterstitialVideoAd(string placement) : IInterstitialVideoAd
{
    private readonly IAdsModel _adsModel = RunningAds.CreateModel();

    /// <summary>
    /// When no ad can be opened, the viewer hears the error and the close before Show returns.
    /// </summary>
    public IDisposable Show(IInterstitialVideoAdViewer viewer) =>
        new VideoAdShow(AdType.Interstitial, _adsModel, placement, viewer).Start();
}
