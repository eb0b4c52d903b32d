/*
 * Goes through the requested ads one by one and opens the first that reports ready within its
 * waiting time. OnCreateView stores the request, and OnViewCreated then starts the search without
 * awaiting it. After the ad, the view calls OnWatchInterAd or OnWatchRewardedAd, and the dialog
 * closes with a result that carries the request code.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IAdDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Shows the first of the requested ads that becomes ready, and reports how it went.</summary>
public sealed class AdDialogPresenter : IAdDialogPresenter
{
    /// <summary>
    /// Each requested ad gets its own wait, so two ads that never load delay the failure by about 4
    /// seconds.
    /// </summary>
    private const float SecondsForEachAd = 2;

    private readonly IAdsModel _adsModel = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
    /// <summary>
    /// Until OnCreateView runs there are no ads to try, so a search would end in Fail.
    /// </summary>
    private AdDialogViewModel _adDialog = new(AdDialogResult.Fail.RequestCode, []);
    private IAdDialogView? _view;

    public void AttachView(IAdDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView(AdDialogViewModel adDialog) => _adDialog = adDialog;

    public void OnViewCreated() => RequestAd().Forget();

    public void OnWatchInterAd(bool success) => Close(AdType.Interstitial, success);

    public void OnWatchRewardedAd(bool success) => Close(AdType.Rewarded, success);

    private async Task RequestAd()
    {
        try
        {
            foreach (var (type, placement) in _adDialog.RequestedAds)
            {
                if (await _adsModel.WaitForAd(type, placement, SecondsForEachAd))
                {
                    Open(type, placement);
                    // Leaving here skips the Fail below, which is reached when no ad became ready
                    // or an exception was caught.
                    return;
                }
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        Fail();
    }

    private void Open(AdType type, string placement)
    {
        switch (type)
        {
            case AdType.Rewarded:
                _view?.OpenRewardedAd(placement);
                break;
            case AdType.Interstitial:
                _view?.OpenInterstitialAd(placement);
                break;
            default:
                Log.PublicWarning($"Requested unsupported ad type: {type}");
                Fail();
                break;
        }
    }

    private void Close(AdType type, bool success) =>
        _view?.Close(new(_adDialog.RequestCode, type, _adDialog.RequestedAds.GetValueOrDefault(type, string.Empty), success));

    /// <summary>
    /// The copy made by "with" leaves the shared Fail value untouched.
    /// </summary>
    private void Fail() => _view?.Close(AdDialogResult.Fail with { RequestCode = _adDialog.RequestCode });
}
