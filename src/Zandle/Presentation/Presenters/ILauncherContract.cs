using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The screen on which the game starts.</summary>
public interface ILauncherContract
{
    interface ILauncherView : IView
    {
        /// <param name="progress">From 0 to 1.</param>
        void SetInitializationProgress(float progress);

        void SetMusicPlaylist(string playlistName);

        void PlayBackgroundMusic();

        void ShowHolidayEventContent(HolidayEventIdViewModel eventId);

        void OpenMainMenu(MainMenuViewModel mainMenu);

        void OpenTutorial();
    }

    interface ILauncherPresenter : IPresenter<ILauncherView>
    {
        /// <param name="appTrackingAccepted">Whether a reward for that is due.</param>
        void OnCreateView(bool appTrackingAccepted);
    }
}
