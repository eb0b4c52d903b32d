/*
 * Pairs a profile dialog with its presenter, where the userId given to OnCreateView decides whose
 * profile is shown. The presenter fills in user, statistics and awards, and switches sections and
 * buttons on or off to suit that profile. Clicks go back to the presenter, which opens the next
 * screen or closes the dialog through the view.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>A player's profile: the own one, or somebody else's.</summary>
public interface IProfileDialogContract
{
    interface IProfileDialogView : IView
    {
        void SetTitle(string title);

        void SetUser(UserViewModel user);

        void SetUserStatistics(UserStatisticsViewModel statistics);

        /// <summary>
        /// Only this kind of award is switched here; SetVisibleAwardsSection is a separate switch,
        /// as are the awards' data.
        /// </summary>
        void SetVisibleDailyChallengesAwards(bool visible);

        void SetDailyChallengesAwards(List<EventAwardViewModel> awards);

        void SetVisibleEventsAwards(bool visible);

        void SetEventsAwards(List<EventAwardViewModel> awards);

        void SetVisibleAwardsSection(bool visible);

        void SetVisibleAwardsButton(bool visible);

        void SetVisibleSettingsButton(bool visible);

        void SetVisibleStartGameButton(bool visible);

        void OpenGame(GameViewModel game, InterstitialAdViewModel interstitialAd);

        void OpenSettings(SettigsViewModel settigs);

        void OpenAwardsDialog(AwardsPage page);

        void Close();
    }

    interface IProfileDialogPresenter : IPresenter<IProfileDialogView>
    {
        /// <param name="userId">None or empty for the player's own profile.</param>
        void OnCreateView(string? userId);

        void OnButtonCloseClick();

        void OnButtonSettingsClick();

        void OnButtonAwardsClick();

        void OnButtonStartGameClick();

        /// <summary>Writes everything anew: the settings lie one tap away.</summary>
        void OnLanguageChanged();
    }
}
