using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>A token falls through pegs into one of the slots, and wins what that slot holds.</summary>
public interface IJackpotContract
{
    interface IJackpotView : IView
    {
        void SetChipsBalance(long balance);

        void SetTicketsBalance(long balance);

        void SetAvatar(string avatar);

        /// <param name="prizeViewStates">One for each slot, in their order.</param>
        void SetPrizes(List<JackpotPrizeViewModel> prizeViewStates);

        /// <param name="price">In tickets.</param>
        void SetGamePrice(long price);

        void Close();

        void OpenMessageBox(MessageBoxDialogViewModel messageBoxInfo);

        void OpenShopDialog(ShopDialogViewModel shopDialogInfo);

        void SetLostServerConnectionWarningVisible(bool visible);

        /// <summary>The game is not there yet.</summary>
        IEnumerator SetInitializationState();

        IEnumerator SetReadyState();

        /// <summary>The player has paid, and the token waits to be released.</summary>
        IEnumerator Play();

        /// <summary>Releases the token on a way that ends in that slot.</summary>
        IEnumerator DropToken(int sectionIndex);

        /// <summary>The token has landed.</summary>
        IEnumerator SetCompletedState(JackpotPrizeViewModel resultPrize);

        /// <summary>Shows what was won, and then asks to go on.</summary>
        IEnumerator SetResultState(JackpotPrizeViewModel resultPrize);
    }

    interface IJackpotPresenter : IPresenter<IJackpotView>
    {
        void TrackJackpotOpen();

        /// <summary>Loads who plays, and what he owns.</summary>
        void Initialize();

        /// <summary>Loads the game, and goes on trying for as long as it can't be reached.</summary>
        void OnViewReady();

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);

        void OnBtnPlayClick();

        void OnBtnCloseClick();

        void OnAvatarClick();

        void OnBtnBalanceClick();

        void OnBtnContinueClick();

        /// <summary>The token has fallen into that slot.</summary>
        void OnTokenDrop(int sectionIndex);
    }
}
