/*
 * Runs a card game that is paid for by watching an ad. OnViewReady starts Prepare, which repeats
 * the model's initialization until it succeeds, then requests an ad; the ad's callback moves the
 * state to Playing, a card click records the pick and sends it to the server, and ShowResult ends
 * in Completed, from where another ad may be requested. _miniGameState guards these steps against
 * clicks that come at the wrong time. Long-running steps look at _view again after each wait, so
 * that a detached view is left alone.
 */
using System.Collections;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Http;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using Kestrova.Engine;
using static Kestrova.Common.Presentation.Presenters.IAdMiniGameContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Leads through the three cards. The server draws the prize before the card turns, so what is seen is what is paid.</summary>
public sealed class AdMiniGamePresenter(IAdGameModel adMiniGameModel, IAdsModel adsModel, IBalanceModel balanceModel, IPlayersModel playersModel)
    : IAdMiniGamePresenter
{
    private const string InterstitialPlacement = "Inter_GetCoins";
    private const string RewardedPlacement = "Rewarded_GetCoins";
    private const int RetryServerRequestRequestCode = 1;
    /// <summary>
    /// Differs from the retry code, so whatever the answer to a notice, OnMessageBoxDialogResult
    /// closes the view.
    /// </summary>
    private const int CloseRequestCode = int.MinValue;
    /// <summary>
    /// The HTTP status Conflict. SendPlayRequest treats it apart from other failures, because a
    /// refresh can tell whether a retry makes sense.
    /// </summary>
    private const int NotNow = 409;
    private const float SecondsForInterstitial = 3;
    private const float SecondsForAnyAd = 20;
    /// <summary>
    /// Seconds after the first attempt; Prepare doubles them up to the longest wait.
    /// </summary>
    private const double FirstRetrySeconds = 0.35;
    private const double LongestRetrySeconds = 5;

    /// <summary>A shorter wait is over before the next ad is.</summary>
    private static readonly TimeSpan s_longestPause = TimeSpan.FromMinutes(1);

    private readonly MiniGamePlayer _player = new(balanceModel, playersModel);
    private readonly IAdMiniGameRequestMoreHandlerFunction _adMiniGameRequestMoreHandlerFunction = AdMiniGameRequestMoreHandlerFunction.Default;
    private readonly IAdMiniGameWatchedAdHandlerFunction _adMiniGameWatchedAdHandlerFunction = AdMiniGameWatchedAdHandlerFunction.Default;
    private readonly IAdMiniGameOpenHandlerFunction _adMiniGameOpenHandlerFunction = AdMiniGameOpenHandlerFunction.Default;
    private readonly CompositeDisposable _disposables = [];
    private readonly ActionThread _actionThread = new(KSApplication.Handler!);
    private MiniGameState _miniGameState = MiniGameState.None;
    /// <summary>
    /// Kept from the ad's callback until the card click, when PickCard needs it.
    /// </summary>
    private AdType _watchedAdType = AdType.None;
    private IAdMiniGameView? _view;

    public AdMiniGamePresenter()
        : this(new AdGameModel(), ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel(), new BalanceModel(), new PlayersModel())
    {
    }

    /// <summary>
    /// True when the next game is more than a minute away: 40 seconds ahead still counts as
    /// playable, two hours ahead does not. The answer is as fresh as the last Refresh or Initialize
    /// of the model.
    /// </summary>
    private bool IsDealtOut => adMiniGameModel.AdGame().Get().AvailableAt - WallClock.UtcNow > s_longestPause;

    public void AttachView(IAdMiniGameView view)
    {
        _view = view;
        // Attaching again must not leave the former view's subscriptions running beside the new
        // ones.
        _disposables.Clear();
        _disposables.Add(
            _player.Follow(),
            _player.Owned(CurrencyId.Chips).Subscribe(view.SetBalance),
            _player.Avatar.Subscribe(view.SetAvatar));
    }

    public void DetachView()
    {
        _disposables.Clear();
        // Queued routines hold the view they were posted for, so the queue is cleared together
        // with the subscriptions. Clearing _view also ends the loop in Prepare.
        _actionThread.Clear();
        _view = null;
    }

    public void TrackAdMiniGameOpen() => _adMiniGameOpenHandlerFunction.Execute();

    public void Initialize()
    {
        // A Loading state left from before would make TryRequestAd refuse the next ad. Attach the
        // view first, since Post drops the routine without one.
        _miniGameState = MiniGameState.None;
        Post(static view => view.SetInitializationState());
        _player.Load();
    }

    public void OnViewReady() => Prepare().Forget();

    /// <remarks>An ad that could not be shown is not the player's fault.</remarks>
    public void OnWatchInterAd(bool success) => OnWatchedAd(AdType.Interstitial);

    public void OnWatchRewardedAd(bool success)
    {
        // Here success matters, unlike with the interstitial: without it there are no cards, and
        // the screen closes.
        if (success)
            OnWatchedAd(AdType.Rewarded);
        else
            _view?.Close();
    }

    public void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult)
    {
        // A positive answer to the retry question sends the same pick again, without another ad or
        // click. Everything else, a dismissed question included, closes the view.
        if (dialogResult is { RequestCode: RetryServerRequestRequestCode, IsPositive: true })
            SendPlayRequest().Forget();
        else
            _view?.Close();
    }

    public void OnCardClick(int index)
    {
        // The state stays Playing while the server is asked, so it is the recorded pick that stops
        // a second click during the request.
        if (_miniGameState != MiniGameState.Playing || !adMiniGameModel.GameResult().Get().IsEmpty)
        {
            Log.Info("user already picked a card!");
            return;
        }

        // The pick has to be recorded before the request, because SendPlayRequest gives up when
        // GameResult is empty.
        adMiniGameModel.PickCard(_watchedAdType, index);
        Post(view => view.SetPickedState(index));
        SendPlayRequest().Forget();
    }

    public void OnBtnWatchAgainClick()
    {
        if (_miniGameState != MiniGameState.Completed)
        {
            Log.Info("game is not completed yet");
            return;
        }

        _adMiniGameRequestMoreHandlerFunction.Execute();
        TryRequestAd();
    }

    public void OnBtnCloseClick() => _view?.Close();

    private async Task Prepare()
    {
        // The waits run 0.35, 0.7, 1.4, 2.8 and then 5 seconds, as 5.6 is over the limit. There is
        // no last attempt; the loop goes on until initialization succeeds or the view is detached.
        for (var wait = FirstRetrySeconds; _view is not null; wait = Math.Min(2 * wait, LongestRetrySeconds))
        {
            var isInitialized = await InitializeGame();
            _view?.SetLostServerConnectionWarningVisible(!isInitialized);
            // The wait also follows a success, so the ad request comes at least 0.35 seconds after
            // initialization.
            await Clock.Delay(wait);
            if (!isInitialized)
                continue;

            TryRequestAd();
            return;
        }
    }

    private async Task<bool> InitializeGame()
    {
        try
        {
            return await adMiniGameModel.Initialize();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            return false;
        }
    }

    private void TryRequestAd()
    {
        // One search at a time. Loading ends when an ad has been watched or Initialize is called.
        if (_miniGameState == MiniGameState.Loading)
        {
            Log.Info("already requesting ads!");
            return;
        }

        _miniGameState = MiniGameState.Loading;
        Post(static view => view.SetWaitingAdState());
        // Posted after the waiting state, on the same action thread, so the search is queued
        // behind that routine.
        if (_view is { } view)
            _actionThread.Post(IEnumeratorAction.Callable(view, RequestAd));
    }

    /// <summary>Nobody watches an ad for cards that are no longer dealt today.</summary>
    private async void RequestAd()
    {
        // Both run side by side and both must end before the choice, so IsDealtOut sees the
        // refreshed time. A failed refresh is logged and does not stop the ad.
        await Task.WhenAll(WaitForAd(), RefreshGame());
        if (IsDealtOut)
            ShowNotice(StringId.CardsDealtOutTitle, StringId.CardsDealtOutMessage);
        else if (adsModel.IsAdAvailable(AdType.Interstitial, InterstitialPlacement))
            _view?.OpenInterstitialAd(InterstitialPlacement);
        else if (adsModel.IsAdAvailable(AdType.Rewarded, RewardedPlacement))
            _view?.OpenRewardedAd(RewardedPlacement);
        else
            ShowNotice(StringId.NoAdsTitle, StringId.NoAdsMessage);
    }

    private async Task WaitForAd()
    {
        // The interstitial has 3 seconds to itself; after that either kind has up to 20 more,
        // about 23 in all. What the second wait returns is not used, as RequestAd asks for
        // availability itself and prefers the interstitial.
        if (await adsModel.WaitForAd(AdType.Interstitial, InterstitialPlacement, SecondsForInterstitial))
            return;

        Log.PublicInfo("AdGame: inter AD is not available. Start searching any AD!");
        // WhenAny yields the task that finished first; the second await unwraps that task, so its
        // exception would surface here.
        await await Task.WhenAny(
            adsModel.WaitForAd(AdType.Interstitial, InterstitialPlacement, SecondsForAnyAd),
            adsModel.WaitForAd(AdType.Rewarded, RewardedPlacement, SecondsForAnyAd));
    }

    private async Task RefreshGame()
    {
        try
        {
            await adMiniGameModel.Refresh();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void OnWatchedAd(AdType adType)
    {
        _watchedAdType = adType;
        _adMiniGameWatchedAdHandlerFunction.Execute();
        // From here OnCardClick accepts a card, provided that no pick is recorded yet.
        _miniGameState = MiniGameState.Playing;
        Post(static view => view.SetCardChoiceState());
    }

    private async Task SendPlayRequest()
    {
        // Taken before Play, so ShowResult works with the very pick that was sent.
        var picked = adMiniGameModel.GameResult().Get();
        if (picked.IsEmpty)
        {
            Log.Info("game result is empty!");
            return;
        }

        try
        {
            var won = await adMiniGameModel.Play();
            // Thrown so that a reply without a prize ends in the general catch below and the
            // player is asked to try again.
            if (!won.IsSuccess)
                throw new InvalidDataException("The server has drawn no prize.");
            ShowResult(picked, won);
        }
        catch (HttpException exception) when (exception.Code == NotNow)
        {
            await RefreshGame(); // another device may have turned the last card
            // Looks at the time after the refresh: far ahead means that a retry is pointless, so
            // the notice comes instead of the question.
            if (IsDealtOut)
                ShowNotice(StringId.CardsDealtOutTitle, StringId.CardsDealtOutMessage);
            else
                AskToTryAgain();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
            AskToTryAgain();
        }
    }

    private void ShowResult(AdGameResult picked, MiniGamePlayResult won)
    {
        // The chosen card shows what the server paid, the others what they held. With prizes 10,
        // 20 and 50, index 1 picked and 30 won, the cards read 10, 30 and 50.
        List<AdGameCardViewModel> cards = [.. picked.Prizes!.Select((prize, index) =>
        {
            var isSelected = index == picked.SelectedPrizeIndex;
            return new AdGameCardViewModel { Index = index, IsSelected = isSelected, PrizeAmount = isSelected ? won.Amount : prize.Amount };
        })];
        // Goes straight to the view and not through the queue, so the extra prize is set before
        // the result state is posted.
        if (won.Extra is { } extra)
            _view?.SetExtraPrize(CurrencyImagePathMapper.Default.Map(extra.Id, many: false), extra.Amount);
        _miniGameState = MiniGameState.Completed;
        Post(view => view.SetResultState(cards));
    }

    private void AskToTryAgain() => _view?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
        StringId.CardsErrorTitle.ToText(),
        StringId.CardsErrorMessage.ToText(),
        StringId.TryAgainButton.ToText(),
        StringId.CancelButton.ToText(),
        RetryServerRequestRequestCode));

    /// <summary>Says why there are no cards, and closes.</summary>
    private void ShowNotice(StringId title, StringId message) => _view?.OpenMessageBox(
        MessageBoxDialogViewModel.CreateNegative(title.ToText(), message.ToText(), StringId.OkButton.ToText(), CloseRequestCode));

    private void Post(Func<IAdMiniGameView, IEnumerator> routine)
    {
        // The routine is called at once with the present view, and the enumerator it returns is
        // queued for that same view. Without a view nothing is queued.
        if (_view is { } view)
            _actionThread.Post(IEnumeratorAction.Just(view, routine(view)));
    }
}
