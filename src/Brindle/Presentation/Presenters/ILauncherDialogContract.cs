/*
 * Covers the start of the game: the presenter begins at OnViewReady, and the view shows progress
 * until it opens either the main menu or a lobby.
 */
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.Presenters;

public interface ILauncherDialogContract
{
    interface ILauncherDialogView : IView
    {
        /// <param name="progress">From 0 to 1.</param>
        void SetInitializationProgess(float progress);

        void OpenMainMenu(MainMenuPage page);

        /// <summary>Follows an invitation to a private room.</summary>
        void OpenLobby(string inviteRoomId);

        void PlayBackgroundMusic();
    }

    interface ILaucherDialogPresenter : IPresenter<ILauncherDialogView>
    {
        void OnViewReady();
    }
}
