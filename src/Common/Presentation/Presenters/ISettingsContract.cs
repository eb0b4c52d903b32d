/*
 * Splits a settings dialog into a view, which shows the switches and opens further dialogs, and a
 * presenter, which takes the clicks. Opening a choice or message box returns nothing; its answer
 * comes back later through OnChoicesDialogResult or OnMessageBoxDialogResult.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;

namespace Kestrova.Common.Presentation.Presenters;

/// <summary>The settings that every game has.</summary>
public interface ISettingsContract
{
    interface ISettingsView : IView
    {
        void SetEcoModeEnabled(bool enabled);

        void SetMusicEnabled(bool enabled);

        void SetSoundsEnabled(bool enabled);

        void SetVibrationEnabled(bool enabled);

        /// <summary>There is no switch for what the device can't do.</summary>
        void SetBtnVibrationVisible(bool visible);

        void SetLanguage(string language);

        /// <summary>Tells that the chosen language holds from the next start.</summary>
        void ShowLanguageRestartApplication(string warning);

        void HideLanguageRestartApplication();

        void OpenWebPage(string uri);

        void OpenAbout();

        void OpenMessageBox(MessageBoxDialogViewModel messageBox);

        void SetBtnCloseGameVisible(bool visible);

        void OpenChoicesDialog(ChoicesDialogViewModel choices);

        void Close();

        void CloseGame();
    }

    /// <summary>
    /// T lets a game extend the view with settings of its own. As T is contravariant, a presenter
    /// written for the plain ISettingsView also fits where one for an extended view is asked for.
    /// </summary>
    interface ISettingsPresenter<in T> : IPresenter<T>
        where T : ISettingsView
    {
        /// <summary>
        /// The arguments may be null, so an implementation needs a default for them.
        /// </summary>
        void OnCreateView(SettingsDialogViewModel? args);

        void OnChoicesDialogResult(ChoicesDialogResult result);

        void OnMessageBoxDialogResult(MessageBoxDialogResult result);

        void OnBtnEcoModeClick();

        void OnBtnMusicClick();

        void OnBtnSoundsClick();

        void OnBtnVibrationClick();

        void OnBtnLanguageClick();

        void OnBtnContactUsClick();

        void OnBtnTermsOfUseClick();

        void OnBtnPrivacyPolicyClick();

        void OnBtnAboutClick();

        void OnBtnCloseGameClick();

        void OnBtnCloseClick();
    }
}
