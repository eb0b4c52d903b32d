/*
 * Shared base for presenters that give lightbulbs for a watched ad. A subclass calls WatchAd,
 * which opens the ad or explains that there is none. The outcome returns in OnAdDialogResult,
 * which credits the lightbulbs and calls the subclass's OnReceived, or tells the player to watch
 * to the end.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Trades an ad for lightbulbs.</summary>
public abstract class LightbulbOfferPresenter<TView> where TView : class, ILightbulbOfferView
{
    private const string AdPlacement = "rewarded_lightbulb_get";
    private const int WatchAdRequestCode = 1;
    private const int NoAdsRequestCode = 1;
    private const int WatchFullAdRequestCode = 2;

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IZandleWalletsModel _walletsModel;
    private readonly IAdsModel _adsModel;

    protected LightbulbOfferPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
        _walletsModel = application.GetInteractorsFactory().CreateWalletsModel();
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
    }

    protected TView? View { get; private set; }

    /// <summary>
    /// Read from the preferences at each use, so no amount is held here between opening the ad and
    /// crediting it.
    /// </summary>
    protected int LightbulbsCount => _playerPrefsRepository.LightbulbsCountForAds;

    /// <summary>
    /// An override must call the base, or View stays null and no dialog opens.
    /// </summary>
    public virtual void AttachView(TView view) => View = view;

    public virtual void DetachView() => View = null;

    /// <summary>
    /// Results with another request code are ignored. An ad that was not completed brings a message
    /// and no lightbulbs, and OnReceived is not called.
    /// </summary>
    public void OnAdDialogResult(AdDialogResult adDialogResult)
    {
        if (adDialogResult.RequestCode != WatchAdRequestCode)
            return;

        if (!adDialogResult.Success)
        {
            ShowMessage(StringId.WatchFullAdsTitle, StringId.WatchFullAdsMessage, WatchFullAdRequestCode);
            return;
        }

        // The next game brings what the wallet could not take.
        if (_walletsModel.EditBalance(ZandleCurrencyId.Lightbulbs, LightbulbsCount) != OperationResult.Success)
            _playerPrefsRepository.UnsavedLightbulbs += LightbulbsCount;
        // Reached even if the wallet refused, because the lightbulbs are then kept as unsaved:
        // with 2 unsaved and 3 offered, 5 are waiting.
        OnReceived();
    }

    /// <summary>
    /// Needs both a reachable cloud and an ad available for this user. The ads model is not asked
    /// when the cloud is out of reach, and either failure shows the same message.
    /// </summary>
    protected void WatchAd()
    {
        if (CloudPlatform.Service.IsReachable && _adsModel.IsAdAvailableForUser(AdType.Rewarded, AdPlacement))
            View?.OpenAdDialog(new AdDialogViewModel(WatchAdRequestCode, new() { [AdType.Rewarded] = AdPlacement }));
        else
            ShowMessage(StringId.NoAdsTitle, StringId.NoAdsMessage, NoAdsRequestCode);
    }

    /// <summary>The lightbulbs are the player's.</summary>
    protected abstract void OnReceived();

    private void ShowMessage(StringId title, StringId message, int requestCode) => View?.OpenMessageBox(
        MessageBoxDialogViewModel.CreatePositive(title.ToText(), message.ToText(), StringId.OkButton.ToText(), requestCode));
}
