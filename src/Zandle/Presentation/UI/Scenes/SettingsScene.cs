/*
 * Connects the settings dialog with its presenter. Clicks and dialog results go to the presenter,
 * which answers through the public methods here, and these change the views or ask the navigator
 * for another scene. The presenter gets this view when the scene is created and loses it on exit.
 * Switches, language and user are therefore shown as the presenter reports them, not as they were
 * clicked.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Logs;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The settings: the game's switches and links on one page, the player's account on the other.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class SettingsScene
    : ZandleScene<IZandleSettingsContract.IZandleSettingsPresenter, ZandleSettingsPresenter>, IZandleSettingsContract.IZandleSettingsView
{
    public const string Endpoint = "Settings";

    /// <summary>
    /// These indexes must match the order in which Build adds the pages to the pager.
    /// </summary>
    private const int ApplicationSettingsPage = 0;
    private const int AccountSettingsPage = 1;

    public void SetEcoModeEnabled(bool enabled) => _switchEcoMode.SetSelected(enabled);

    public void SetMusicEnabled(bool enabled) => _switchMusic.SetSelected(enabled);

    public void SetSoundsEnabled(bool enabled) => _switchSounds.SetSelected(enabled);

    public void SetVibrationEnabled(bool enabled) => _switchVibration.SetSelected(enabled);

    /// <summary>
    /// The row is switched before the pages are measured, because FitPages counts active rows. The
    /// other way round, the height would still belong to the previous state.
    /// </summary>
    public void SetBtnVibrationVisible(bool visible)
    {
        _switchVibration.Object.SetActive(visible);
        FitPages();
    }

    public void SetLanguage(string language) => _btnLanguage.SetValue(language);

    public void ShowLanguageRestartApplication(string warning) => _btnLanguage.SetNote(warning);

    /// <summary>
    /// Null clears the note that ShowLanguageRestartApplication put on the language row.
    /// </summary>
    public void HideLanguageRestartApplication() => _btnLanguage.SetNote(null);

    public void OpenAbout() => Navigator.OpenAboutDialog(this);

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    /// <summary>
    /// This scene builds no button for closing the game, so either value logs a warning and leaves
    /// the screen as it is.
    /// </summary>
    public void SetBtnCloseGameVisible(bool visible) => Log.PublicWarning("SetBtnCloseGameVisible not supported!");

    public void OpenChoicesDialog(ChoicesDialogViewModel choices) => Navigator.OpenChoicesDialog(this, choices);

    /// <summary>
    /// Leaves the settings alone, while CloseGame ends the game through the navigator.
    /// </summary>
    public void Close() => CloseScene();

    public void CloseGame() => Navigator.CloseGame();

    public void OpenApplicationSettings() => _viewPager.SmoothScrollTo(ApplicationSettingsPage);

    public void OpenAccountSettings() => _viewPager.SmoothScrollTo(AccountSettingsPage);

    /// <summary>
    /// Jumps without the smooth scroll of the two methods above, which suits the choice of a first
    /// page. A value other than Account leads to the application page.
    /// </summary>
    public void SetActivePage(SettingsPage page) =>
        _viewPager.ScrollTo(page == SettingsPage.Account ? AccountSettingsPage : ApplicationSettingsPage);

    public void OpenTutorial() => Navigator.OpenTutorial(asDialog: true);

    public void OpenAccountDeletion() => Navigator.OpenAccountDeletionDialog(this);

    public void SetUser(string userName, string userAvatar) => _userCard.SetUser(userName, userAvatar);

    /// <summary>
    /// The sign-in buttons and the card's guest variant change together, so that a signed-in player
    /// isn't offered another sign-in. Build calls this as well, before a presenter has a say.
    /// </summary>
    public void SetUserGuest(bool guest)
    {
        _btnSignInWithGoogle.Object.SetActive(guest);
        _btnSignInWithFacebook.Object.SetActive(guest);
        _userCard.SetGuestVariantActive(guest);
    }

    protected override void BindView()
    {
        // A touch on the shade around the card takes the same path as the close button, so the
        // presenter handles both alike.
        _closeArea.OnTouchListener = _ => Presenter.OnBtnCloseClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnApplication.OnClickListener = _ => Presenter.OnBtnApplicationClick();
        _btnAccount.OnClickListener = _ => Presenter.OnBtnAccountClick();
        // The tabs are highlighted from the pager's page and not from the click, so the mark also
        // follows when the page changes in another way, such as through SetActivePage.
        _viewPager.OnActivePageChangedListener = page => ShowActiveTab(page.ActivePageIndex);

        // A click doesn't flip the switch here. It goes to the presenter, and the new state comes
        // back through a setter such as SetSoundsEnabled.
        _switchSounds.OnClickListener = _ => Presenter.OnBtnSoundsClick();
        _switchMusic.OnClickListener = _ => Presenter.OnBtnMusicClick();
        _switchVibration.OnClickListener = _ => Presenter.OnBtnVibrationClick();
        _switchEcoMode.OnClickListener = _ => Presenter.OnBtnEcoModeClick();
        _btnLanguage.OnClickListener = _ => Presenter.OnBtnLanguageClick();
        _btnRules.OnClickListener = _ => Presenter.OnBtnRulesClick();
        _btnContactUs.OnClickListener = _ => Presenter.OnBtnContactUsClick();
        _btnAbout.OnClickListener = _ => Presenter.OnBtnAboutClick();
        _btnTermsOfService.OnClickListener = _ => Presenter.OnBtnTermsOfUseClick();
        _btnPrivacyPolicy.OnClickListener = _ => Presenter.OnBtnPrivacyPolicyClick();

        _userCard.OnLogoutClickListener = _ => Presenter.OnBtnLogoutClick();
        _btnSignInWithFacebook.OnClickListener = _ => Presenter.OnBtnSignInWithFacebookClick();
        _btnSignInWithGoogle.OnClickListener = _ => Presenter.OnBtnSignInWithGoogleClick();
        _btnDeleteAccount.OnClickListener = _ => Presenter.OnBtnDeleteAccountClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        IdentityDialog.Install();
        // The view is attached first, because OnCreateView may already call back into it. The
        // scene's arguments are read and handed over in that call.
        Presenter.AttachView(this);
        Presenter.OnCreateView(OpenSceneArgs.Read(Args));
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // The type of the dialog tells which question was answered. Dialogs of other types, such
        // as the about dialog, have no result for the presenter and fall through.
        switch (dialog)
        {
            case ChoicesDialogScene choices:
                Presenter.OnChoicesDialogResult(choices.Result);
                break;
            case MessageBoxDialogScene messageBox:
                Presenter.OnMessageBoxDialogResult(messageBox.Result);
                break;
            case AccountDeletionDialogScene accountDeletion:
                Presenter.OnAccountDeletionResult(accountDeletion.Result);
                break;
        }
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // From here on the presenter no longer holds this scene as its view.
        Presenter.DetachView();
    }

    /// <summary>
    /// Page 1 clears the application tab and marks the account tab. An index other than 0 or 1
    /// would leave both unmarked.
    /// </summary>
    private void ShowActiveTab(int page)
    {
        _btnApplication.IsSelected = page == ApplicationSettingsPage;
        _btnAccount.IsSelected = page == AccountSettingsPage;
    }

    /// <summary>The page to begin with.</summary>
    public sealed class OpenSceneArgs(SettigsViewModel? settings) : SceneArgs<SettigsViewModel>(settings)
    {
        /// <summary>
        /// May be null, as the constructor accepts it, so whoever reads it has to cope with a
        /// missing model.
        /// </summary>
        public SettigsViewModel? Settings => Data;
    }
}
