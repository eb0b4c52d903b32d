using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the tournament's screen and its presenter ask of each other.</summary>
public interface ITournamentContract
{
    interface ITournamentView : IView
    {
        /// <summary>Scrolls to a page.</summary>
        void OpenPage(TournamentPage page);

        /// <summary>Shows a page at once.</summary>
        void SetActivePage(TournamentPage page);

        void SetTitle(string title);

        /// <summary>Says what the time shown is about.</summary>
        /// <param name="ended">Takes the place of title and time once that has come.</param>
        void SetTimerTitle(StringId title, StringId ended);

        /// <param name="duration">The instant to count down to, in universal time.</param>
        void SetTimerDuration(DateTime duration);

        void SetSandboxControlsVisible(bool visible);

        void SetActiveJoinTournamentHint(bool active);

        void SetTotalScoreLeaderboardUsers(string myUserId, List<TournamentUserViewModel> users);

        void SetTotalScoreLeaderboardMyUser(TournamentUserViewModel? userData);

        void SetActiveTotalScoreLeaderboardNotification(bool active);

        void SetBestScoreLeaderboardUsers(string myUserId, List<TournamentUserViewModel> users);

        void SetBestScoreLeaderboardMyUser(TournamentUserViewModel? userData);

        void SetActiveBestScoreLeaderboardNotification(bool active);

        /// <summary>Carries the player's row from the place where it was seen last to its present one; both count from 1.</summary>
        void ShowPlayerPositionChangedAnimation(TournamentPage activePage, int fromPosition, int toPosition);

        /// <returns>Whether the box has opened.</returns>
        Task<bool> OpenMessageBoxDialog(MessageBoxDialogViewModel data);

        /// <returns>Whether the pages have opened.</returns>
        Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel data);

        void OpenGame(GameViewModel gameScene, InterstitialAdViewModel interstitialAd);

        void OpenProfileDialog(ProfileDialogViewModel data);

        void Close();
    }

    interface ITournamentPresenter : IPresenter<ITournamentView>
    {
        void OnCreateView();

        void OnBtnCloseClick();

        void OnBtnInfoClick();

        void OnBtnTotalScoreClick();

        void OnBtnBestScoreClick();

        void OnBtnStartGameClick();

        void OnBtnAddPlayersClick();

        void OnMessageBoxDialogResult(MessageBoxDialogResult result);

        void OnIllustrationsDialogResult(IllustrationsDialogResult? result);

        void OnMyUserClick();

        void OnTotalScoreUserClick(TournamentUserViewModel data);

        void OnBestScoreUserClick(TournamentUserViewModel data);

        /// <summary>Names the tournament anew: the settings lie behind every profile.</summary>
        void OnLanguageChanged();
    }
}
