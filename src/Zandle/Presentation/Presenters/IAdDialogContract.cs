/*
 * Takes a request in OnCreateView, has the view open a rewarded or an interstitial ad, and hears
 * of each kind through its own callback.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the ad dialog and its presenter ask of each other.</summary>
public interface IAdDialogContract
{
    interface IAdDialogView : IView
    {
        /// <summary>
        /// The result carries a request code and a success flag, by which the opener recognises its
        /// own request.
        /// </summary>
        void Close(AdDialogResult result);

        void OpenRewardedAd(string placement);

        void OpenInterstitialAd(string placement);
    }

    interface IAdDialogPresenter : IPresenter<IAdDialogView>
    {
        void OnCreateView(AdDialogViewModel adDialog);

        void OnViewCreated();

        void OnWatchInterAd(bool success);

        void OnWatchRewardedAd(bool success);
    }
}
