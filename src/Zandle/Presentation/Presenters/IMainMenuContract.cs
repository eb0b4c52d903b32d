using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Core;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the main menu and its presenter ask of each other.</summary>
public interface IMainMenuContract
{
    /// <remarks>Whoever opens a dialog is told whether it has arrived.</remarks>
    interface IMainMenuView : IView
    {
        void SetActivePage(MainMenuPage page);

        void SetMusicPlaylist(string playlistName);

        void NavigateTo(string endpoint, Bundle? args);

        void OpenMainMenuPage(MainMenuViewModel mainMenu);

        Task<bool> OpenRateApp();

        Task<bool> OpenFreeHintsDialog();

        Task<bool> OpenHolidayEventDialog();

        void OpenAwards(AwardsPage page);

        Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations);

        Task<bool> OpenDailyBonusDialog();
    }

    interface IMainMenuPresenter : IPresenter<IMainMenuView>
    {
        void OnCreateView();

        void OnRequestNavigateTo(MainMenuViewModel? mainMenu);

        /// <param name="mainMenuPage">The name of the page's scene, which has arrived.</param>
        void OnMainMenuPageOpen(string mainMenuPage);

        void OnIllustrationsDialogResult(IllustrationsDialogResult? result);

        void OnRateAppClosed();

        void OnFreeHintsDialogClosed();

        void OnHolidayEventDialogClosed();

        void OnDailyBonusDialogClosed();

        void OnBtnHomeClick();

        void OnBtnShopClick();

        void OnBtnDailyChallengeClick();
    }
}
