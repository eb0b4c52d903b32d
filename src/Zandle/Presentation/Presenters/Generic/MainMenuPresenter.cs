/*
 * Controls the main menu: button clicks ask the view for a page, and the view reports the page
 * that has opened to OnMainMenuPageOpen. That call records the page and starts TryRequestPromo,
 * which goes through the possible offers in a fixed order. _activePromo works as a lock, so that
 * one offer at a time is on its way or open; closing an offer releases it and starts the search
 * again. Journey rewards come last and by another path, as an event that the journey model raises.
 * OnRequestNavigateTo should run before the page opens, since it sets whether this is an app
 * start.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IMainMenuContract;

namespace Kestrova.Zandle.Presentation.Presenters.Generic;

/// <summary>Switches the pages of the main menu. While the player is at home, it offers what is due: a gift, a question, or news, one at a time.</summary>
public sealed class MainMenuPresenter : IMainMenuPresenter
{
    private const int ShowJourneyRewards = 1;

    private readonly ILogMainMenuOpenFunction _logMainMenuOpenFunction;
    private readonly IGetUserSubscriptionStatusFunction _getUserSubscriptionStatusFunction;
    private readonly IZandleMainMenuModel _mainMenuModel;
    private readonly IHolidayEventsModel _holidayEventsModel;
    private readonly IJourneyModel _journeyModel;
    private readonly IDailyBonusModel _dailyBonusModel;
    private readonly IIllustrationViewModelMapper _illustrationViewModelMapper;
    private readonly CompositeDisposable _disposables = [];
    private IMainMenuView? _view;
    private MainMenuPage _activePage;
    /// <summary>
    /// The page left last, which shows that the player comes from the shop. Any offer that opens
    /// resets it to None, so one return from the shop does not bring free hints after another
    /// offer.
    /// </summary>
    private MainMenuPage _previousPage;
    /// <summary>
    /// The offer on its way or open, None if there is none. While it is set, CanOffer is false and
    /// no other offer can begin.
    /// </summary>
    private MainMenuPromoId _activePromo;
    /// <summary>
    /// Taken from the arguments of the last navigation and kept until the next one. Only while it
    /// is true is the daily bonus asked for.
    /// </summary>
    private bool _appStart;

    public MainMenuPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        var (functions, interactors) = (application.GetFunctionsFactory(), application.GetInteractorsFactory());
        _logMainMenuOpenFunction = functions.CreateLogMainMenuOpenFunction();
        _getUserSubscriptionStatusFunction = functions.CreateGetUserSubscriptionStatusFunction();
        _mainMenuModel = interactors.CreateMainMenuModel();
        _holidayEventsModel = interactors.CreateHolidayEventsModel();
        _journeyModel = interactors.CreateJourneyModel();
        _dailyBonusModel = interactors.CreateDailyBonusModel();
        _illustrationViewModelMapper = application.GetPresentationMappersFactory().CreateIllustrationViewModelMapper();
    }

    /// <summary>
    /// Checked again after each wait, because the player may have changed page, or the view may be
    /// gone, in the meantime.
    /// </summary>
    private bool CanOffer => _view is not null && _activePage == MainMenuPage.Home && _activePromo == MainMenuPromoId.None;

    public void AttachView(IMainMenuView view)
    {
        _view = view;
        _disposables.Clear();
        _disposables.Add(_journeyModel.OnReceivedRewards.Subscribe(OnReceivedJourneyRewards));
    }

    public void DetachView()
    {
        _journeyModel.Dispose();
        _dailyBonusModel.Dispose();
        _disposables.Clear();
        _view = null;
    }

    public void OnCreateView()
    {
        if (_holidayEventsModel.FindActiveEvent() is { } holiday)
            _view?.SetMusicPlaylist(holiday.PlaylistName);
        _logMainMenuOpenFunction.Execute();
        _dailyBonusModel.Initialize();
    }

    /// <summary>
    /// Null arguments are logged and leave the menu as it is. Otherwise the flags are cleared on
    /// the caller's own object; the right side of the assignment is read first, so _appStart still
    /// gets the old value.
    /// </summary>
    public void OnRequestNavigateTo(MainMenuViewModel? mainMenu)
    {
        if (mainMenu is null)
        {
            Log.PublicWarning("OnRequestNavigateTo called with null args!");
            return;
        }

        // Who comes back to the menu later is shown it with the same arguments, but the game starts only once.
        (_appStart, mainMenu.AppStart, mainMenu.ShowInterstitialAd) = (mainMenu.AppStart, false, false);
        _view?.NavigateTo(MainMenuPageEndpointMapper.Default.Map(mainMenu.Page), mainMenu.OpenSceneArgs);
    }

    /// <summary>
    /// The only place where the active page changes, so a click that opens no page leaves the state
    /// alone. The old page is read before it is overwritten: from Shop to Home, _previousPage
    /// becomes Shop.
    /// </summary>
    public void OnMainMenuPageOpen(string mainMenuPage)
    {
        (_previousPage, _activePage) = (_activePage, MainMenuPageMapper.Default.Map(mainMenuPage));
        _view?.SetActivePage(_activePage);
        TryRequestPromo();
    }

    /// <summary>The journey is closed by the button that says so; whoever looks away is told again on the next visit.</summary>
    public void OnIllustrationsDialogResult(IllustrationsDialogResult? result)
    {
        // TakeReward stands last in the condition, so it is called only after a positive answer to
        // this very dialog.
        if (result is not { RequestCode: ShowJourneyRewards, Variant: DialogResultVariant.Positive } || !_journeyModel.TakeReward())
            return;

        // Only releases the lock. Unlike OnOfferClosed it does not look for a next offer, since
        // the awards open right after.
        OnPromoClosed(MainMenuPromoId.JourneyReward);
        _view?.OpenAwards(AwardsPage.Events);
    }

    public void OnRateAppClosed() => OnOfferClosed(MainMenuPromoId.RateApp);

    public void OnFreeHintsDialogClosed() => OnOfferClosed(MainMenuPromoId.FreeHints);

    public void OnHolidayEventDialogClosed() => OnOfferClosed(MainMenuPromoId.HolidayEventReward);

    public void OnDailyBonusDialogClosed() => OnOfferClosed(MainMenuPromoId.DailyBonus);

    public void OnBtnHomeClick() => OpenPage(MainMenuPage.Home);

    public void OnBtnShopClick() => OpenPage(MainMenuPage.Shop);

    public void OnBtnDailyChallengeClick() => OpenPage(MainMenuPage.DailyChallenges);

    private void OpenPage(MainMenuPage page) => _view?.OpenMainMenuPage(new(page));

    /// <summary>Offers the first thing that is due. When its dialog has closed, the next one follows.</summary>
    private async void TryRequestPromo()
    {
        // The method is async void, so no caller can catch what it throws; a failure is logged
        // here and ends this search.
        try
        {
            if (!CanOffer)
                return;

            // The conditions run from left to right, so off an app start no bonus is requested at
            // all. If the bonus dialog does not open, the search goes on with the next offer.
            if (_appStart && await _dailyBonusModel.TryRequestDailyBonus() && _dailyBonusModel.ActiveDailyBonus.Get() is not null
                && await OpenPromo(MainMenuPromoId.DailyBonus, static view => view.OpenDailyBonusDialog()))
                return;

            if (_holidayEventsModel.FindActiveEvent() is { } holiday && _holidayEventsModel.IsGoodTimeToClaimRewards(holiday.Id)
                && await OpenPromo(MainMenuPromoId.HolidayEventReward, static view => view.OpenHolidayEventDialog()))
                return;

            if (_mainMenuModel.IsGoodTimeToRateApp() && await OpenPromo(MainMenuPromoId.RateApp, static view => view.OpenRateApp()))
                return;

            // Meant for players without a subscription who have just left the shop: Shop to Home
            // qualifies, DailyChallenges to Home does not.
            if (!await _getUserSubscriptionStatusFunction.Execute() && _previousPage == MainMenuPage.Shop
                && await OpenPromo(MainMenuPromoId.FreeHints, static view => view.OpenFreeHintsDialog()))
                return;

            // Reached when nothing above was offered. Rewards that the model publishes come back
            // through OnReceivedJourneyRewards, which checks CanOffer for itself.
            if (CanOffer)
                _journeyModel.Initialize();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <returns>Whether nothing else may be offered now: the dialog has arrived, or the moment has passed.</returns>
    private async Task<bool> OpenPromo(MainMenuPromoId promo, Func<IMainMenuView, Task<bool>> open)
    {
        // True although nothing was opened: it makes the caller stop instead of trying the
        // remaining offers.
        if (!CanOffer)
            return true;

        // Held while the dialog is on its way, or another run would send a second one after it.
        _activePromo = promo;
        // The view cannot be null here, as CanOffer has just checked it and nothing was awaited
        // since.
        if (await open(_view!))
        {
            _previousPage = MainMenuPage.None;
            return true;
        }

        // The dialog did not open, so the lock is released and false lets the caller try the next
        // offer.
        OnPromoClosed(promo);
        return false;
    }

    /// <summary>
    /// Releases the lock only for the offer that holds it, so a late close of one dialog cannot
    /// free the place of another.
    /// </summary>
    private void OnPromoClosed(MainMenuPromoId promo)
    {
        if (_activePromo == promo)
            _activePromo = MainMenuPromoId.None;
    }

    /// <summary>
    /// Closing an offer counts as a new occasion, and the whole order is gone through again from
    /// the top.
    /// </summary>
    private void OnOfferClosed(MainMenuPromoId promo)
    {
        OnPromoClosed(promo);
        TryRequestPromo();
    }

    private async void OnReceivedJourneyRewards(List<Illustration> rewards)
    {
        try
        {
            var pages = rewards.ConvertAll(_illustrationViewModelMapper.Map);
            var dialog = new IllustrationsDialogViewModel.Builder(pages, ShowJourneyRewards).Create();
            // If the player is elsewhere or another offer is open, the dialog is skipped. The
            // reward is not lost by that, since only a positive answer in
            // OnIllustrationsDialogResult takes it.
            if (CanOffer)
                await OpenPromo(MainMenuPromoId.JourneyReward, view => view.OpenIllustrationsDialog(dialog));
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
