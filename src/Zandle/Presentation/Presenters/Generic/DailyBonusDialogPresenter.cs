/*
 * Shows the daily bonuses and claims the one that is due, plain or doubled, then closes the
 * dialog. The view attaches first and then calls OnCreateView, which starts the request for the
 * due bonus, while the model's subscriptions fill the dialog. The plain button, the double button
 * and a watched ad lead to Claim, which waits for that request before it claims. The model is made
 * in the constructor and disposed in DetachView, so one presenter serves one view.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IDailyBonusDialogContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Gives the bonus that is due, doubled for an ad or for a player with a purchase.</summary>
public sealed class DailyBonusDialogPresenter : IDailyBonusDialogPresenter
{
    private const string AdPlacement = "double_daily_bonus";
    /// <summary>
    /// Message box codes are a series apart from the ad dialog's code below, so the value 1 can
    /// stand in both.
    /// </summary>
    private const int NotifyAdsUnavailable = 1;
    private const int NotifyFailedRewardedAd = 2;
    private const int WatchAdForDoubleDailyBonusRequestCode = 1;

    private readonly IDailyBonusModel _dailyBonusModel;
    private readonly IAdsModel _adsModel;
    private readonly IDailyBonusViewModelMapper _dailyBonusViewModelMapper;
    private readonly CompositeDisposable _disposables = [];
    private IDailyBonusDialogView? _view;

    /// <summary>Whether a bonus is due. Who taps sooner than that is known waits for it.</summary>
    private Task _request = Task.CompletedTask;

    public DailyBonusDialogPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _dailyBonusModel = application.GetInteractorsFactory().CreateDailyBonusModel();
        _adsModel = application.GetInteractorsFactory().CreateAdsModel();
        _dailyBonusViewModelMapper = application.GetPresentationMappersFactory().CreateDailyBonusViewModelMapper();
    }

    /// <summary>
    /// Read afresh at each use, so a purchase made while the dialog is open counts for the claim.
    /// </summary>
    private bool HasPurchases => _dailyBonusModel.IsUserHasActivePurchases.Get();

    public void AttachView(IDailyBonusDialogView view)
    {
        _view = view;
        // Clearing first keeps a second attach from leaving two sets of subscriptions.
        _disposables.Clear();
        _disposables.Add(
            _dailyBonusModel.DailyBonuses.Subscribe(OnDailyBonusesChanged),
            _dailyBonusModel.ActiveDailyBonus.Subscribe(OnActiveDailyBonusChanged),
            _dailyBonusModel.IsUserHasActivePurchases.Subscribe(OnUserPurchasesChanged));
    }

    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        _dailyBonusModel.Dispose();
    }

    public void OnCreateView()
    {
        _dailyBonusModel.Initialize();
        // The task is kept rather than awaited, so the view is not held up; if it fails, the
        // exception comes out in Claim.
        _request = _dailyBonusModel.TryRequestDailyBonus();
    }

    public void OnButtonClaimRewardClick() => Claim(isDoubled: false);

    public void OnButtonClaimDoubleRewardClick()
    {
        // A purchase doubles without an ad. Otherwise the cloud must be reachable and a rewarded
        // ad ready; if either is missing, a message appears and nothing is claimed.
        if (HasPurchases)
            Claim(isDoubled: true);
        else if (CloudPlatform.Service.IsReachable && _adsModel.IsAdAvailableForUser(AdType.Rewarded, AdPlacement))
            _view?.OpenAdDialog(new AdDialogViewModel(WatchAdForDoubleDailyBonusRequestCode, new() { [AdType.Rewarded] = AdPlacement }));
        else
            ShowMessage(StringId.NoAdsTitle, StringId.NoAdsMessage, NotifyAdsUnavailable);
    }

    public void OnAdDialogResult(AdDialogResult result)
    {
        if (result.RequestCode != WatchAdForDoubleDailyBonusRequestCode)
            return;
        if (result.Success)
            Claim(isDoubled: true);
        else
            ShowMessage(StringId.WatchFullAdsTitle, StringId.WatchFullAdsMessage, NotifyFailedRewardedAd);
    }

    /// <summary>
    /// The click handlers cannot await this, and nobody could catch what an async void method
    /// throws, so failures are caught and logged here.
    /// </summary>
    private async void Claim(bool isDoubled)
    {
        try
        {
            await _request;
            // A purchase doubles the plain button too: isDoubled false with HasPurchases true
            // claims double.
            _dailyBonusModel.ClaimDailyBonus(isDoubled || HasPurchases);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        // Stands after the catch so that a failed claim closes the dialog as well; the view may
        // have been detached during the wait.
        _view?.Close();
    }

    private void OnDailyBonusesChanged(List<DailyBonus> bonuses)
    {
        if (bonuses.Count > 0)
            _view?.SetDailyBonuses(bonuses.ConvertAll(bonus => _dailyBonusViewModelMapper.Map(bonus, HasPurchases)));
    }

    private void OnActiveDailyBonusChanged(DailyBonus? bonus)
    {
        if (bonus is not null)
            _view?.SetActiveDailyBonus(bonus.Day);
    }

    private void OnUserPurchasesChanged(bool hasPurchases)
    {
        _view?.SetVisibleClaimDoubleRewardButton(!hasPurchases);
        // The mapper takes the purchase flag, so the same bonuses have to be mapped again when it
        // changes.
        OnDailyBonusesChanged(_dailyBonusModel.DailyBonuses.Get());
    }

    private void ShowMessage(StringId title, StringId message, int requestCode) => _view?.OpenMessageBox(
        MessageBoxDialogViewModel.CreatePositive(title.ToText(), message.ToText(), StringId.OkButton.ToText(), requestCode));
}
