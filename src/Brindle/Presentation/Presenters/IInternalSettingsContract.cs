/*
 * Splits the testers' screen between a view that shows the state of each switch and a presenter
 * that acts on the clicks. Switch handlers carry no value, so the presenter has to know the
 * present state to change it. Other buttons act at once on balances, ads or the account. Hosts and
 * ad networks are lists, and a click on one passes the chosen entry.
 */
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The testers' switches and short cuts.</summary>
public interface IInternalSettingsContract
{
    interface IInternalSettingsView : IView
    {
        void SetContentState(ContentState contentState);

        void SetAdsTestModeEnabled(bool modeEnabled);

        void SetAdsLoggingEnabled(bool loggingEnabled);

        void SetFastGameModeEnabled(bool modeEnabled);

        void SetPlayFabRandomModeEnabled(bool modeEnabled);

        void SetIgnorePlayFabAuthModeEnabled(bool modeEnabled);

        void SetGameLoggingEnabled(bool loggingEnabled);

        void SetCloudHosts(List<CloudHostViewModel> cloudHosts);

        void SetAdNetworks(List<AdNetworkViewModel> adNetworks);

        /// <summary>
        /// Needs a placement from the presenter, as the button's own handler passes none.
        /// </summary>
        void ShowInterAd(string placement);

        void ShowRewardedAd(string placement);

        void ShowMessageBox(MessageBoxDialogViewModel messageBox);

        void Close();
    }

    interface IInternalSettingsPresenter : IPresenter<IInternalSettingsView>
    {
        void OnViewReady();

        void OnBtnCloseClick();

        void OnBtnAdsTestModeClick();

        void OnBtnAdLoggingClick();

        void OnBtnFastGameModeClick();

        void OnBtnPlayFabRandomModeClick();

        void OnBtnIgnorePlayFabModeClick();

        void OnBtnGameLoggingClick();

        void OnBtnGetOnMillionChipsClick();

        void OnBtnGetOneJackpotTicketClick();

        void OnBtnSpendAllCurrenciesClick();

        /// <summary>Ends the game once the account is gone.</summary>
        void OnBtnDeleteAccountClick();

        void OnBtnShowInterAdClick();

        void OnBtnShowRewardedAdClick();

        /// <summary>
        /// Acts on the networks together, whereas OnAdNetworkClick concerns the one passed in.
        /// </summary>
        void OnBtnDisableAllNetworksClick();

        void OnBtnEnabledAllNetworksClick();

        void OnAdNetworkClick(AdNetworkViewModel adNetwork);

        void OnCloudHostClick(CloudHostViewModel cloudHost);
    }
}
