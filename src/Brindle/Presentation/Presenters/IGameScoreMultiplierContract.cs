using System.Collections;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The wheel that multiplies the score of the game about to start.</summary>
public interface IGameScoreMultiplierContract
{
    public interface IGameScoreMultiplierView : IView
    {
        void ShowBtnFreeSpin();

        void ShowBtnPaidSpin();

        void ShowBtnAdSpin();

        void ShowBtnStartGame();

        void ShowBtnSkip();

        void ShowBtnClose();

        /// <summary>Lays out the wheel and turns it to what was won.</summary>
        void ShowRouletteInfo(RouletteViewModel roulette);

        /// <summary>Lets the wheel come to rest without a prize.</summary>
        void EndRouletteSpin();

        void OpenSpinRouletteErrorDialog(MessageBoxDialogViewModel messageBox);

        IEnumerator StartRouletteSpin();

        /// <summary>Lets the wheel come to rest on the prize.</summary>
        IEnumerator EndRouletteSpin(RoulettePrizeViewModel roulettePrize);

        void SetAdLoaderVisible(bool visible);

        /// <summary>How it ended is told to <see cref="IGameScoreMultiplierPresenter.OnWatchAdResult"/>.</summary>
        void OpenInterstitialAd(string placement);

        /// <inheritdoc cref="OpenInterstitialAd"/>
        void OpenRewardedAd(string placement);

        void OpenShowAdErrorDialog(MessageBoxDialogViewModel messageBox);

        void OpenGameMatchmaking(BrindleGameViewModel brindleGame);

        void OpenShopDialog(ShopDialogViewModel shopDialog);

        void SetPlayerChipsBalance(long balance);

        void SetPlayerAvatar(string avatar);

        void SetPaidSpinPrice(long price);
    }

    public interface IGameScoreMultiplierPresenter : IPresenter<IGameScoreMultiplierView>
    {
        void TrackGameScoreMultiplierRouletteOpen();

        /// <param name="brindleGame">The game that starts afterwards.</param>
        void Initialize(BrindleGameViewModel brindleGame);

        void Destroy();

        void OnBtnStartGameClick();

        void OnBtnCloseClick();

        void OnBtnSkipClick();

        void OnRequestSpin();

        void OnAvatarClick();

        void OnBalanceClick();

        void OnWatchAdResult(bool success);
    }
}
