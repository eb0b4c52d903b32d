/*
 * Connects the test switches and short cuts to their presenter and holds no settings itself. A
 * click is only reported, and a switch changes its look when the presenter calls the matching Set
 * method. BindView must come before SetCloudHosts and SetAdNetworks, as it creates their adapters.
 * The view is attached in OnCreateScene, told to be ready in OnEnteredScene and detached in
 * OnExitScene.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>Switches and short cuts for those who test the game, in their own language.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class InternalSettingsDialogScene
    : BrindleScene<IInternalSettingsContract.IInternalSettingsPresenter, InternalSettingsPresenter>, IInternalSettingsContract.IInternalSettingsView
{
    public const string Endpoint = "InternalSettingsDialog";

    private CloudHostsAdapter _cloudHostsAdapter = null!;
    private AdNetworksAdapter _adNetworksAdapter = null!;

    /// <summary>
    /// Shows the list when the state is Available and the spinner when it is Loading. In other
    /// states both are hidden and only the title and the close button remain.
    /// </summary>
    public void SetContentState(ContentState contentState)
    {
        _contentView.SetActive(contentState == ContentState.Available);
        _loaderView.SetActive(contentState == ContentState.Loading);
    }

    /// <summary>
    /// Changes the look of the switch and nothing else. The same goes for the five setters after
    /// it, so calling them doesn't report a click to the presenter.
    /// </summary>
    public void SetAdsTestModeEnabled(bool modeEnabled) => _btnAdTestMode.SetSelected(modeEnabled);

    public void SetAdsLoggingEnabled(bool loggingEnabled) => _btnAdLogging.SetSelected(loggingEnabled);

    public void SetFastGameModeEnabled(bool modeEnabled) => _btnFastGameMode.SetSelected(modeEnabled);

    public void SetPlayFabRandomModeEnabled(bool modeEnabled) => _btnPlayFabRandomMode.SetSelected(modeEnabled);

    public void SetIgnorePlayFabAuthModeEnabled(bool modeEnabled) => _btnIgnorePlayFabMode.SetSelected(modeEnabled);

    public void SetGameLoggingEnabled(bool loggingEnabled) => _btnGameLogging.SetSelected(loggingEnabled);

    public void SetCloudHosts(List<CloudHostViewModel> cloudHosts) => _cloudHostsAdapter.SetData(cloudHosts);

    public void SetAdNetworks(List<AdNetworkViewModel> adNetworks) => _adNetworksAdapter.SetData(adNetworks);

    /// <summary>
    /// The ad is made afresh for each call and shown by a viewer that is given null, so no object
    /// of this scene is passed along.
    /// </summary>
    public void ShowInterAd(string placement) => new InterstitialVideoAd(placement).Show(new InterstitialAdViewer(null));

    public void ShowRewardedAd(string placement) => new RewardedVideoAd(placement).Show(new RewardedAdViewer(null));

    /// <summary>
    /// Passes this scene along with the message, so the box is opened on behalf of this dialog.
    /// </summary>
    public void ShowMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void Close() => CloseScene();

    protected override void BindView()
    {
        // The host rows use the same template as the network rows. The listener is bound to the
        // presenter as it is now, so Presenter must already be there when BindView runs.
        _cloudHostsAdapter = new(_adNetworkViewRef, _containerCloudHosts) { OnClickListener = Presenter.OnCloudHostClick };
        _adNetworksAdapter = new(_adNetworkViewRef, _containerAdNetworks) { OnClickListener = Presenter.OnAdNetworkClick };
        // These lambdas look up Presenter at the moment of the click, unlike the method references
        // given to the adapters.
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnAdLogging.OnClickListener = _ => Presenter.OnBtnAdLoggingClick();
        _btnAdTestMode.OnClickListener = _ => Presenter.OnBtnAdsTestModeClick();
        _btnDisableAllNetworks.OnClickListener = _ => Presenter.OnBtnDisableAllNetworksClick();
        _btnEnableAllNetworks.OnClickListener = _ => Presenter.OnBtnEnabledAllNetworksClick();
        _btnFastGameMode.OnClickListener = _ => Presenter.OnBtnFastGameModeClick();
        _btnShowInter.OnClickListener = _ => Presenter.OnBtnShowInterAdClick();
        _btnShowRewarded.OnClickListener = _ => Presenter.OnBtnShowRewardedAdClick();
        _btnSpendAllCurrencies.OnClickListener = _ => Presenter.OnBtnSpendAllCurrenciesClick();
        _btnGetOneJackpotTicket.OnClickListener = _ => Presenter.OnBtnGetOneJackpotTicketClick();
        _btnGetOneMillionChips.OnClickListener = _ => Presenter.OnBtnGetOnMillionChipsClick();
        _btnPlayFabRandomMode.OnClickListener = _ => Presenter.OnBtnPlayFabRandomModeClick();
        _btnIgnorePlayFabMode.OnClickListener = _ => Presenter.OnBtnIgnorePlayFabModeClick();
        _btnDeleteAccount.OnClickListener = _ => Presenter.OnBtnDeleteAccountClick();
        _btnGameLogging.OnClickListener = _ => Presenter.OnBtnGameLoggingClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
    }

    /// <summary>
    /// The presenter hears that the view is ready only once the scene has been entered, when it has
    /// been attached and the scene is on show.
    /// </summary>
    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed()
    {
        base.OnBackButtonPressed();
        // The back button reports a click on the close button, so both ways out run through the
        // presenter.
        Presenter.OnBtnCloseClick();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // From here on the presenter is without this view, so calls to the setters should be over
        // by then.
        Presenter.DetachView();
    }
}
