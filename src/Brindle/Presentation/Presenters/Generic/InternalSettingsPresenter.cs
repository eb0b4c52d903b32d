/*
 * Drives the testers' settings screen. AttachView connects the view with the models and with this
 * class's own properties, and a click goes to a model, from where the new value finds its way back
 * to the view. The ad switches are asked for after each toggle and put into properties here, while
 * the other switches follow streams of their models. Work that may fail runs through Run, which
 * turns an exception into a message box; RunBehindLoader shows a loader around it.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IInternalSettingsContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Hands the testers' wishes to where the values live. The switches follow what came of it.</summary>
public sealed class InternalSettingsPresenter : IInternalSettingsPresenter
{
    private const string InterstitialPlacement = "Inter_RoundEnd";
    private const string RewardedPlacement = "Rewarded_GetCoins";

    private readonly IAdsModel _adsModel = ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
    private readonly IUsersModel _usersModel = new UsersModel();
    private readonly IBrindleSettingsModel _settingsModel = new BrindleSettingsModel();
    private readonly IInternalSettingsModel _internalSettingsModel = new InternalSettingsModel();
    private readonly BehaviorProperty<ContentState> _contentState = new(ContentState.None);
    /// <summary>
    /// Filled from two sides: by OnViewReady with the present list, and by OnAdNetworksChanged with
    /// later ones.
    /// </summary>
    private readonly DataSource<List<AdNetwork>> _adNetworks = new();
    /// <summary>
    /// The ads model is asked for this value by a call, so the property here is what the view can
    /// subscribe to.
    /// </summary>
    private readonly BehaviorProperty<bool> _adTestModeEnabled = new(false);
    private readonly BehaviorProperty<bool> _adLoggingEnabled = new(false);
    private readonly CompositeDisposable _disposables = new();
    private IInternalSettingsView? _view;

    public void AttachView(IInternalSettingsView view)
    {
        // Cleared before the new view is bound, so that an earlier one does not go on receiving
        // values.
        _disposables.Clear();
        _view = view;
        _disposables.Add(
            _contentState.Subscribe(view.SetContentState),
            _adTestModeEnabled.Subscribe(view.SetAdsTestModeEnabled),
            _adLoggingEnabled.Subscribe(view.SetAdsLoggingEnabled),
            _internalSettingsModel.IsRandomUserAuthEnabled().Subscribe(view.SetPlayFabRandomModeEnabled),
            _internalSettingsModel.IsIgnorePlayFabAuthEnabled().Subscribe(view.SetIgnorePlayFabAuthModeEnabled),
            _settingsModel.IsGameLoggingEnabled().Subscribe(view.SetGameLoggingEnabled),
            _settingsModel.IsFastGameModeEnabled().Subscribe(view.SetFastGameModeEnabled),
            _adsModel.OnAdNetworksChanged().Subscribe(_adNetworks.Accept),
            _internalSettingsModel.CloudHosts().Subscribe(hosts => view.SetCloudHosts(hosts.ConvertAll(Map))),
            _adNetworks.Subscribe(networks => view.SetAdNetworks(networks.ConvertAll(AdNetworkViewModelMapper.Default.Map))));
    }

    public void DetachView()
    {
        _disposables.Clear();
        _view = null;
    }

    /// <summary>
    /// The ad values are read inside the operation, after the loader has come up, so that an
    /// exception from them also ends in the message box. The loader stays until Initialize has
    /// finished.
    /// </summary>
    public void OnViewReady() => RunBehindLoader(() =>
    {
        _adNetworks.Accept(_adsModel.GetAdNetworks());
        _adLoggingEnabled.Set(_adsModel.IsAdLoggingEnabled());
        _adTestModeEnabled.Set(_adsModel.IsAdTestModeEnabled());
        return _internalSettingsModel.Initialize();
    }).Forget();

    public void OnBtnCloseClick() => _view?.Close();

    public void OnBtnAdsTestModeClick()
    {
        _adsModel.ToggleAdTestMode();
        // Read back from the model and not flipped here, so the switch shows what the toggle has
        // led to.
        _adTestModeEnabled.Set(_adsModel.IsAdTestModeEnabled());
    }

    public void OnBtnAdLoggingClick()
    {
        _adsModel.ToggleAdLogging();
        _adLoggingEnabled.Set(_adsModel.IsAdLoggingEnabled());
    }

    /// <summary>
    /// Nothing is read back, unlike with the ad switches: AttachView has subscribed the view to
    /// IsFastGameModeEnabled.
    /// </summary>
    public void OnBtnFastGameModeClick() => _settingsModel.ToggleFastGameMode();

    public void OnBtnPlayFabRandomModeClick() => _internalSettingsModel.ToggleRandomUserAuthMode();

    public void OnBtnIgnorePlayFabModeClick() => _internalSettingsModel.ToggleIgnorePlayFabAuthMode();

    public void OnBtnGameLoggingClick() => _settingsModel.ToggleGameLogging();

    /// <summary>
    /// The method is handed over and not called here, so that an exception thrown before its first
    /// await is caught by Run as well. No loader is shown.
    /// </summary>
    public void OnBtnGetOnMillionChipsClick() => Run(_internalSettingsModel.WinJackpot).Forget();

    public void OnBtnGetOneJackpotTicketClick() => Run(_internalSettingsModel.GetJackpotTicket).Forget();

    public void OnBtnSpendAllCurrenciesClick() => Run(_internalSettingsModel.SpendAllCurrencies).Forget();

    public void OnBtnDeleteAccountClick() => RunBehindLoader(async () =>
    {
        // If the deletion throws, Quit is not reached: the app stays open and the message box
        // tells why.
        await _usersModel.DeleteUser();
        GameHost.Current?.Quit();
    }).Forget();

    public void OnBtnShowInterAdClick() => _view?.ShowInterAd(InterstitialPlacement);

    public void OnBtnShowRewardedAdClick() => _view?.ShowRewardedAd(RewardedPlacement);

    public void OnBtnDisableAllNetworksClick() => _adsModel.DisableAllNetworks();

    public void OnBtnEnabledAllNetworksClick() => _adsModel.EnableAllNetworks();

    /// <summary>
    /// The row itself is not changed here; the view gets a new list when OnAdNetworksChanged
    /// reports one.
    /// </summary>
    public void OnAdNetworkClick(AdNetworkViewModel adNetwork) => _adsModel.ToggleAdNetwork(adNetwork.Id);

    /// <summary>
    /// Which host is active comes back through CloudHosts, where Map carries IsActive into the row.
    /// </summary>
    public void OnCloudHostClick(CloudHostViewModel cloudHost) => _internalSettingsModel.SetActiveCloudHost(cloudHost.Host);

    private static CloudHostViewModel Map(CloudHost host) => new(host.Host, host.Name, host.IsActive);

    private async Task RunBehindLoader(Func<Task> operation)
    {
        _contentState.Set(ContentState.Loading);
        await Run(operation);
        // Reached after a failure too, because Run does not pass exceptions on; otherwise the
        // loader would stay for good.
        _contentState.Set(ContentState.Available);
    }

    /// <summary>
    /// Ends every exception of the operation with a log entry and, while a view is attached, a
    /// message box. The callers can therefore forget the task without losing an error.
    /// </summary>
    private async Task Run(Func<Task> operation)
    {
        try
        {
            await operation();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
            _view?.ShowMessageBox(MessageBoxDialogViewModel.CreateNegative("Error", exception.Message, "Close", requestCode: 0));
        }
    }
}
