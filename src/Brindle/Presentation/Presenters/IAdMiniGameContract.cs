using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>An ad, then three cards of which the player turns one.</summary>
public interface IAdMiniGameContract
{
    interface IAdMiniGameView : IView
    {
        /// <param name="balance">In chips.</param>
        void SetBalance(long balance);

        void SetAvatar(string avatar);

        void OpenRewardedAd(string placement);

        void OpenInterstitialAd(string placement);

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void Close();

        void SetLostServerConnectionWarningVisible(bool visible);

        /// <summary>The cards are not there yet.</summary>
        IEnumerator SetInitializationState();

        IEnumerator SetWaitingAdState();

        IEnumerator SetCardChoiceState();

        /// <summary>Turns the player's card, then the others.</summary>
        IEnumerator SetResultState(List<AdGameCardViewModel> cards);

        /// <summary>What comes with the card, whichever it is.</summary>
        void SetExtraPrize(string icon, long amount);

        /// <summary>Lifts the card that the player has picked; what it holds is not known yet.</summary>
        IEnumerator SetPickedState(int index);
    }

    interface IAdMiniGamePresenter : IPresenter<IAdMiniGameView>
    {
        void TrackAdMiniGameOpen();

        /// <summary>Loads who plays, and what he owns.</summary>
        void Initialize();

        /// <summary>Loads the game, and goes on trying for as long as it can't be reached.</summary>
        void OnViewReady();

        void OnWatchInterAd(bool success);

        void OnWatchRewardedAd(bool success);

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);

        void OnCardClick(int index);

        void OnBtnWatchAgainClick();

        void OnBtnCloseClick();
    }
}
