/*
 * Decides what fills the pause once the view reports itself ready: an interstitial for the stored
 * placement if the ads model has one for this user, otherwise closing; when the ad reports back,
 * the view closes whether or not it succeeded.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using static Kestrova.Common.Presentation.Presenters.IAdBreakDialogContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Shows the ad between two rounds, or goes at once when there is none.</summary>
public sealed class AdBreakDialogPresenter : IAdBreakDialogPresenter
{
    private readonly IAdsModel _adsModel = ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
    private IAdBreakDialogView? _view;
    private string _placement = "";

    public void AttachView(IAdBreakDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void Initialize(string placement) => _placement = placement;

    /// <summary>
    /// Initialize has to come first, as the placement it stores decides both the check and the ad.
    /// </summary>
    public void OnViewReady()
    {
        if (_adsModel.IsAdAvailableForUser(AdType.Interstitial, _placement))
            _view?.ShowInterstitialAd(_placement);
        else
            _view?.Close();
    }

    public void OnViewInterstitialAd(bool success) => _view?.Close();
}
