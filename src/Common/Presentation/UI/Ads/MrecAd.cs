/*
 * Shows and hides a medium rectangle through the running application's ads model, with a new
 * PlacedAdShow for each showing.
 */
using System.Numerics;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <inheritdoc cref="IMrecAd"/>
public sealed class MrecAd : IMrecAd
{
    private readonly IAdsModel _adsModel = RunningAds.CreateModel();

    /// <summary>
    /// The model's signals carry no placement, so the closures add the one given here.
    /// </summary>
    public IDisposable Show(string placement, Vector2 position, IMrecAdViewer viewer) => new PlacedAdShow(
        _adsModel.OnMrecAdShown(),
        _adsModel.OnMrecAdClosed(),
        () => viewer.OnMrecShown(placement),
        () => viewer.OnMrecClosed(placement)).Start(_adsModel, AdType.Mrec, () => _adsModel.OpenMrecAd(placement, position));

    public void Hide() => _adsModel.HideMrecAd();
}
