/*
 * Runs the wheel that is offered before a game. Initialize shows the buttons and prizes of the
 * active spin; OnRequestSpin leads to Spin directly or, for an ad spin, by way of RequestAd and
 * OnWatchAdResult. Spin queues the wheel's animations on an ActionThread while the model works out
 * the result, and the next offer waits behind them. Start, close and skip lead to matchmaking with
 * the game that Initialize was given.
 */
using System.Collections;
using Kestrova.Common.Data.Players;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Core.Logs;
using static Kestrova.Common.Presentation.Presenters.IGameScoreMultiplierContract;

namespace Kestrova.Common.Presentation.Presenters.Generic;

/// <summary>Offers spins of the wheel for as long as there is more to win, and leads on to the game.</summary>
public sealed class GameScoreMultiplierPresenter(IGameScoreMultiplierRouletteModel rouletteModel) : IGameScoreMultiplierPresenter
{
    private const string InterstitialPlacement = "Inter_GetCoins";
    private const string RewardedPlacement = "Rewarded_GetCoins";
    /// <summary>
    /// Given to both waits in RequestAd. They run side by side, so the limits do not add up to 20
    /// seconds.
    /// </summary>
    private const float SecondsToWaitForAd = 10;

    /// <summary>Nobody waits for the answer.</summary>
    private const int ErrorRequestCode = int.MinValue;

    private readonly DataSource<string> _playerAvatar = new();
    private readonly BehaviorProperty<bool> _adsLoading = new(false);
    private readonly IAdsModel _adsModel = ICommonApplication.Impl.Instance!.GetInteractorsFactory().CreateAdsModel();
    private readonly IPlayersModel _playersModel = new PlayersModel();
    private readonly ActionThread _actionThread = new(KSApplication.Handler!);
    private readonly CompositeDisposable _disposables = [];
    private readonly IGameScoreMultiplierSkipHandlerFunction _skipHandlerFunction = GameScoreMultiplierSkipFunction.Default;
    private readonly IGameScoreMultiplierSpinHandlerFunction _spinHandlerFunction = GameScoreMultiplierSpinHandlerFunction.Default;
    private readonly IGameScoreMultiplierOpenHandlerFunction _openHandlerFunction = GameScoreMultiplierOpenHandlerFunction.Default;
    private readonly IGameScoreMultiplierWatchAdsHandlerFunction _watchAdsHandlerFunction = GameScoreMultiplierWatchAdsHandlerFunction.Default;
    /// <summary>
    /// Handed to matchmaking by start, close and skip alike, so Initialize has to come before those
    /// buttons.
    /// </summary>
    private BrindleGameViewModel _brindleGame = BrindleGameViewModel.None;
    private IGameScoreMultiplierView? _view;

    /// <summary>From the wish for a spin until the next one is offered.</summary>
    private bool _isSpinning;

    public GameScoreMultiplierPresenter() : this(new GameScoreMultiplierRouletteModel())
    {
    }

    public void AttachView(IGameScoreMultiplierView view)
    {
        _view = view;
        // Queued steps belong to the earlier view. Detaching in the middle of a spin also drops
        // the step that resets _isSpinning, so without the reset here no further spin would start.
        _actionThread.Clear();
        _isSpinning = false;
        _disposables.Clear();
        _disposables.Add(
            rouletteModel.PlayerBalance().Map(static balance => balance.Amount).Subscribe(view.SetPlayerChipsBalance),
            rouletteModel.PaidSpinPrice().Map(static price => price.Amount).Subscribe(view.SetPaidSpinPrice),
            _adsLoading.Subscribe(view.SetAdLoaderVisible),
            _playerAvatar.Subscribe(view.SetPlayerAvatar));
    }

    public void DetachView()
    {
        _actionThread.Clear();
        _disposables.Clear();
        // Spin looks at this after its await to learn that the screen has gone.
        _view = null;
    }

    public void TrackGameScoreMultiplierRouletteOpen() => _openHandlerFunction.Execute();

    public void Initialize(BrindleGameViewModel brindleGame)
    {
        _brindleGame = brindleGame;
        // Has to come before the reads below, which take the active spin and its prizes from the
        // model.
        rouletteModel.Initialize(brindleGame.Id);
        ShowButtons(rouletteModel.ActiveSpin().Get());
        ShowRoulette(rouletteModel.ActiveSpinPrizes().Get(), RoulettePrizeViewModel.None);
        // The avatar already at hand bridges the time until LoadAvatar brings a newer one.
        ShowAvatar(LocalPlayer.Current.Avatar);
        LoadAvatar().Forget();
    }

    public void Destroy() => rouletteModel.Dispose();

    public void OnBtnStartGameClick() => _view?.OpenGameMatchmaking(_brindleGame);

    public void OnBtnCloseClick()
    {
        _view?.OpenGameMatchmaking(_brindleGame);
        // OnBtnSkipClick opens the same screen without this step. ShowButtons offers Close with a
        // free spin, and Skip with a paid or an ad spin.
        _skipHandlerFunction.Execute();
    }

    public void OnBtnSkipClick() => _view?.OpenGameMatchmaking(_brindleGame);

    public void OnRequestSpin()
    {
        // Goes by the model's active spin and not by the button that was tapped. Free and paid
        // spins share the default branch.
        switch (rouletteModel.ActiveSpin().Get())
        {
            case SpinType.None:
                Log.Info("active spin is none; return;");
                break;
            case SpinType.Ad:
                RequestAd().Forget();
                break;
            default:
                Spin().Forget();
                break;
        }
    }

    public void OnAvatarClick() => OpenShop();

    public void OnBalanceClick() => OpenShop();

    public void OnWatchAdResult(bool success)
    {
        // An ad that was not watched to its end leaves the offer as it stands: _isSpinning is not
        // set yet, so the player can ask again.
        if (!success || _view is null)
            return;

        _watchAdsHandlerFunction.Execute();
        Spin().Forget();
    }

    private async Task Spin()
    {
        // A second tap must not pay twice.
        if (_view is null || _isSpinning)
            return;

        // Set before the first await, so that a tap during the wait already meets it.
        _isSpinning = true;
        // Queued before the model is asked, so that the wheel turns while the answer is on its
        // way.
        Post(_view.StartRouletteSpin());
        var result = await rouletteModel.Spin();
        // The screen may have closed during the wait, and Post needs a view.
        if (_view is null)
        {
            Log.Warning("View was detached while executing Model.Spin();");
            return;
        }

        if (result.IsSuccess)
        {
            _spinHandlerFunction.Execute();
            var prize = RoulettePrizeViewModelMapper.Default.Map(result.Prize!, result.Prize!.Id);
            Post(_view.EndRouletteSpin(prize));
            // Queued behind the end of the spin, so that the new buttons and the next spin wait
            // until the wheel has come to rest.
            Post(() => ShowNextSpin(result, prize));
        }
        else
        {
            Post(ShowSpinError);
        }
    }

    private void ShowNextSpin(SpinMultiplierRouletteResult result, RoulettePrizeViewModel won)
    {
        // Reset together with the new offer. If the next type is Paid, for example, Skip and the
        // paid spin appear; if it is None, the start button does.
        _isSpinning = false;
        ShowButtons(result.NextSpinType);
        ShowRoulette(result.NextSpinPrizes, won);
    }

    private void ShowSpinError()
    {
        _isSpinning = false;
        // Ends the turning without a prize. The buttons are not touched, so the same offer stands
        // and can be tried again.
        _view?.EndRouletteSpin();
        _view?.OpenSpinRouletteErrorDialog(MessageBoxDialogViewModel.CreateNegative(
            string.Empty, StringId.SomethingWentWrongMessage.ToText(), StringId.OkButton.ToText(), ErrorRequestCode));
    }

    private void ShowButtons(SpinType spin)
    {
        switch (spin)
        {
            case SpinType.Free:
                _view?.ShowBtnClose();
                _view?.ShowBtnFreeSpin();
                break;
            case SpinType.Paid:
                _view?.ShowBtnSkip();
                _view?.ShowBtnPaidSpin();
                break;
            case SpinType.Ad:
                _view?.ShowBtnSkip();
                _view?.ShowBtnAdSpin();
                break;
            // A type without a case of its own, None among them, means that there is nothing left
            // to spin for.
            default:
                _view?.ShowBtnStartGame();
                break;
        }
    }

    /// <summary>
    /// On the first showing won is RoulettePrizeViewModel.None; after a spin it is the prize just
    /// won, shown along with the prizes of the next spin.
    /// </summary>
    private void ShowRoulette(List<SpinScoreMultiplierRoulettePrize>? prizes, RoulettePrizeViewModel won) => _view?.ShowRouletteInfo(new()
    {
        Prizes = RoulettePrizeViewModelMapper.Default.Map(prizes, won.Id),
        ActivePrize = won,
    });

    private async Task RequestAd()
    {
        // A running spin blocks the ad as well, since the ad's reward would be a spin that Spin
        // then refuses.
        if (_adsLoading.Get() || _isSpinning)
        {
            Log.Info("ads already loading");
            return;
        }

        _adsLoading.Set(true);
        try
        {
            // Goes on with whichever wait ends first. WhenAny does not throw when that wait has
            // failed and its result is not looked at, so the availability checks below decide what
            // to open.
            await Task.WhenAny(
                _adsModel.WaitForAd(AdType.Interstitial, InterstitialPlacement, SecondsToWaitForAd),
                _adsModel.WaitForAd(AdType.Rewarded, RewardedPlacement, SecondsToWaitForAd));
        }
        finally
        {
            // In a finally block, so that the loader also goes away when starting a wait throws.
            _adsLoading.Set(false);
        }

        // When both kinds are ready, the interstitial one is preferred. The spin itself starts
        // later, in OnWatchAdResult.
        if (_adsModel.IsAdAvailable(AdType.Interstitial, InterstitialPlacement))
            _view?.OpenInterstitialAd(InterstitialPlacement);
        else if (_adsModel.IsAdAvailable(AdType.Rewarded, RewardedPlacement))
            _view?.OpenRewardedAd(RewardedPlacement);
        else
            _view?.OpenShowAdErrorDialog(MessageBoxDialogViewModel.CreateNegative(
                StringId.NoAdsTitle.ToText(), StringId.NoAdsMessage.ToText(), StringId.OkButton.ToText(), ErrorRequestCode));
    }

    private async Task LoadAvatar()
    {
        // One after the other and not side by side, so that the remote picture comes last and is
        // not replaced by an older local one.
        await LoadAvatar(LoadingMode.Local);
        await LoadAvatar(LoadingMode.Remote);
    }

    private async Task LoadAvatar(LoadingMode loadingMode)
    {
        try
        {
            // A missing or empty profile leaves the present avatar in place. A failure is logged
            // and goes no further, so the remote load still follows a failed local one.
            if (await _playersModel.GetPlayerProfile(loadingMode, playerId: null) is { IsNone: false } profile)
                ShowAvatar(profile.AvatarUrl);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void ShowAvatar(string avatar) => _playerAvatar.Accept(AvatarImagePathMapper.Default.Map(avatar));

    private void OpenShop() => _view?.OpenShopDialog(new());

    /// <summary>
    /// Both overloads rely on the caller having checked _view, as Spin does at its start and again
    /// after its await.
    /// </summary>
    private void Post(IEnumerator routine) => _actionThread.Post(IEnumeratorAction.Just(_view!, routine));

    private void Post(Action step) => _actionThread.Post(IEnumeratorAction.Callable(_view!, step));
}
