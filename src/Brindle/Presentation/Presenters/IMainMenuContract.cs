using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

public interface IMainMenuContract
{
    interface IMainMenuView : IStartGameView
    {
        void SetPlayerAvatar(string avatar);

        void SetPlayerChipsBalance(long balance);

        void SetPlayerTicketsBalance(long balance);

        void ShowNavigationBar();

        /// <summary>Offers another game of a variant, in place of the navigation bar.</summary>
        void ShowStartNewGameCard(BrindleGameViewModel brindleGame);

        /// <summary>Enters a friend's room.</summary>
        void OpenLobby(string inviteRoomId);

        /// <summary>Opens a page that the player chose here, and remembers the way back.</summary>
        void OpenPage(MainMenuPage mainMenuPage);

        /// <summary>Shows a page that was asked for.</summary>
        void NavigateTo(MainMenuPage mainMenuPage);

        /// <summary>Marks the page that shows.</summary>
        void SetActivePage(MainMenuPage mainMenuPage);

        void OpenWhoAreYouDialog();

        void OpenRateApp();

        void OpenInboxDialog();

        /// <summary>Shows what can be played beside the table.</summary>
        void OpenMiniGamesDialog();

        void OpenSettings(SettingsDialogViewModel openSettingsDialog);

        void GoBack();

        void CloseGame();

        /// <summary>Tells that another step back closes the game.</summary>
        void ShowCloseGameHint(string message, float duration);
    }

    interface IMainMenuPresenter : IPresenter<IMainMenuView>
    {
        void TrackMainMenuOpen();

        void Initialize(bool withStartNewGameOption);

        /// <summary>The player is back: something may have happened meanwhile.</summary>
        void RefreshInbox();

        void OnRequestNavigateTo(MainMenuPage mainMenuPage);

        void OnOpenPage(MainMenuPage mainMenuPage);

        void OnMessageBoxDialogResult(MessageBoxDialogResult dialogResult);

        void OnBtnProfileClick();

        void OnBtnTourneyClick();

        void OnBtnHomeClick();

        /// <param name="historyCount">How many screens and pages lie behind the present one.</param>
        void OnBtnBackClick(int historyCount);

        void OnBtnLeaderboardClick();

        void OnBtnLobbyClick();

        void OnBtnInventoryClick();

        void OnBtnShopClick();

        void OnBtnFreeChipsClick();

        void OnBtnSettingsClick();

        void OnBtnStartNewGameClick();
    }
}
