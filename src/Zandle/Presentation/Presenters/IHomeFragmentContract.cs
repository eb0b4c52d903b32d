/*
 * Divides the home page into a view, which shows cards and opens screens, and a presenter, which
 * hears of clicks, dialog results and changes of day or language. The presenter decides what each
 * card holds and where a click leads. Dialog answers don't come back from the opening call but
 * through separate result methods on the presenter.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>What the home page and its presenter ask of each other.</summary>
public interface IHomeFragmentContract
{
    interface IHomeFragmentView : IView
    {
        void SetUserAvatar(string avatar);

        void SetBtnContinueVisible(bool visible);

        void SetBestScore(int score);

        void SetDailyChallengeResult(DateTime day, bool completed);

        /// <summary>
        /// Visibility and content are set by separate calls, so hiding the card needs no data and
        /// showing it doesn't fill it.
        /// </summary>
        void SetTournamentCardVisible(bool visible);

        void SetTournamentCardData(TournamentCardViewModel data);

        void ShowHolidayEventContent(HolidayEventIdViewModel eventId);

        void SetJourneyEventCardVisible(bool visible);

        void SetJourneyEventCardData(JourneyInfoViewModel data);

        void SetVisibleAvatarIndicator(bool visible);

        /// <returns>Whether the game has opened.</returns>
        Task<bool> OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);

        void OpenMainMenu(MainMenuViewModel mainMenu);

        /// <summary>
        /// Returns nothing, so unlike the dialogs opened with a Task the presenter can't learn from
        /// this call whether the box has arrived.
        /// </summary>
        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void OpenSettings(SettigsViewModel settings);

        void OpenLeaderboard();

        void OpenAwards(AwardsPage page);

        void OpenTournament();

        void OpenJourneyEvent();

        /// <returns>Whether the dialog has arrived.</returns>
        Task<bool> OpenIllustrationsDialog(IllustrationsDialogViewModel illustrations);

        /// <returns>Whether the dialog has arrived.</returns>
        Task<bool> OpenProfileDialog(ProfileDialogViewModel profile);
    }

    interface IHomeFragmentPresenter : IPresenter<IHomeFragmentView>
    {
        void OnCreateView();

        void OnBtnSettingsClick();

        void OnBtnLeaderboardClick();

        void OnBtnAwardsClick();

        /// <summary>
        /// Every message box of the page answers here; the result's RequestCode tells which one it
        /// was.
        /// </summary>
        void OnMessageBoxDialogResult(MessageBoxDialogResult result);

        /// <summary>
        /// The result may be null, so check for that before reading its request code.
        /// </summary>
        void OnIllustrationsDialogResult(IllustrationsDialogResult? result);

        void OnBtnNewGameClick();

        void OnBtnStartGameClick();

        void OnBtnContinueGameClick();

        void OnAvatarClick();

        void OnDailyChallengeCardClick();

        void OnTournamentCardClick();

        void OnJourneyEventCardClick();

        void OnJourneyCardTimerCompleted();

        /// <summary>Another day has begun while the page is open.</summary>
        void OnDayChanged();

        /// <summary>Writes the cards anew.</summary>
        void OnLanguageChanged();
    }
}
