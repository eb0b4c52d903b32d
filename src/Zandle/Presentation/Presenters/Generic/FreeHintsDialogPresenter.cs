using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IFreeHintsDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Trades an ad for lightbulbs.</summary>
public sealed class FreeHintsDialogPresenter : IFreeHintsDialogPresenter
{
    private const string AdPlacement = "rewarded_lightbulb_get";
    private const int WatchAdRequestCode = 1;
    private const int NoAdsRequestCode = 1;
    private const int WatchFullAdRequestCode = 2;

    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IZandleWalletsModel _walletsModel;
    private readonly IAdsModel _adsModel;
    private IFreeHintsDialogView? _view;

    public FreeHintsDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _playerPrefsRepository = application.GetRepositoriesFactory().CreatePlayerPrefsRepository();
        _walletsModel = application.GetInteractorsFactory().CreateWalletsModel();
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
    }

    private int HintsAmount => _playerPrefsRepository.LightbulbsCountForAds;

    public void AttachView(IFreeHintsDialogView view) => _view = view;

    public void DetachView() => _view = null;

    public void OnCreateView() => _view?.SetHintsAmount(HintsAmount);

    public void OnButtonCloseClick() => _view?.Close();

    public void OnButtonWatchClick()
    {
        if (CloudPlatform.Service.IsReachable && _adsModel.IsAdAvailableForUser(AdType.Rewarded, AdPlacement))
            _view?.OpenAdDialog(new AdDialogViewModel(WatchAdRequestCode, new() { [AdType.Rewarded] = AdPlacement }));
        else
            ShowMessage(StringId.NoAdsTitle, StringId.NoAdsMessage, NoAdsRequestCode);
    }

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
        if (_walletsModel.EditBalance(ZandleCurrencyId.Lightbulbs, HintsAmount) != OperationResult.Success)
            _playerPrefsRepository.UnsavedLightbulbs += HintsAmount;
        _view?.Close();
    }

    private void ShowMessage(StringId title, StringId message, int requestCode) => _view?.OpenMessageBox(
        MessageBoxDialogViewModel.CreatePositive(title.ToText(), message.ToText(), StringId.OkButton.ToText(), requestCode));
}
