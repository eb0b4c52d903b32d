/*
 * Ties an interstitial ad to its outcome: the view is given a placement and answers through
 * OnViewInterstitialAd with success or failure.
 */
namespace Kestrova.Common.Presentation.Presenters;

public interface IAdBreakDialogContract
{
    interface IAdBreakDialogView : IView
    {
        void ShowInterstitialAd(string placement);

        void Close();
    }

    interface IAdBreakDialogPresenter : IPresenter<IAdBreakDialogView>
    {
        void Initialize(string placement);

        void OnViewReady();

        void OnViewInterstitialAd(bool success);
    }
}
