/*
 * Extends the shared settings contract with what this game adds: an account page, sign-in and
 * logout, account deletion, and a way to the rules. View and presenter inherit the shared settings
 * from ISettingsView and ISettingsPresenter, so a change there reaches this screen too.
 */
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>The game's settings: the shared ones on one page, the player's account on another.</summary>
public interface IZandleSettingsContract : ISettingsContract
{
    interface IZandleSettingsView : ISettingsView
    {
        void OpenApplicationSettings();

        void OpenAccountSettings();

        /// <summary>Shows a page at once.</summary>
        void SetActivePage(SettingsPage page);

        void OpenTutorial();

        void OpenAccountDeletion();

        void SetUser(string userName, string userAvatar);

        void SetUserGuest(bool guest);
    }

    interface IZandleSettingsPresenter : ISettingsPresenter<IZandleSettingsView>
    {
        void OnBtnRulesClick();

        void OnBtnApplicationClick();

        void OnBtnAccountClick();

        void OnBtnSignInWithFacebookClick();

        void OnBtnSignInWithGoogleClick();

        void OnBtnDeleteAccountClick();

        void OnBtnLogoutClick();

        /// <summary>
        /// Reports how the deletion ended, as OpenAccountDeletion itself returns nothing.
        /// </summary>
        void OnAccountDeletionResult(bool result);
    }
}
