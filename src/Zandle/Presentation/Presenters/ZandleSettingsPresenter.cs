/*
 * Extends the shared settings with account actions and page switching. Clicks go either to the
 * view, which opens a page or dialog, or to the settings model, whose user and credentials streams
 * bring changes back to the view. Deleting an account takes several calls: a question, its answer
 * in OnHandleMessageBoxDialogResult, the deletion dialog, and finally OnAccountDeletionResult.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.IZandleSettingsContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Adds the player's account to the shared settings: signing in and out, and deleting it.</summary>
public sealed class ZandleSettingsPresenter() : SettingsPresenter<IZandleSettingsView>(autoCloseChoicesDialog: false), IZandleSettingsPresenter
{
    /// <summary>
    /// Request codes come back with a dialog's result and tell the dialogs apart, so they must stay
    /// distinct. A positive answer to code 4 leads to the deletion; code 5 needs no reaction here.
    /// </summary>
    private const int AskAccountDeletionConfirmation = 4;
    private const int NotifyAccountDeletionResult = 5;

    private IZandleSettingsModel SettingsModel => GetSettingsModel<IZandleSettingsModel>();

    public void OnBtnRulesClick() => AttachedView?.OpenTutorial();

    public void OnBtnApplicationClick() => AttachedView?.OpenApplicationSettings();

    public void OnBtnAccountClick() => AttachedView?.OpenAccountSettings();

    public void OnBtnSignInWithFacebookClick() => SettingsModel.SignInWithFacebook();

    public void OnBtnSignInWithGoogleClick() => SettingsModel.SignInWithGoogle();

    public void OnBtnLogoutClick() => SettingsModel.Logout();

    public void OnBtnDeleteAccountClick()
    {
        var question = MessageBoxDialogViewModel.CreateChoice(
            StringId.DeleteAccountTitle.ToText(),
            $"{StringId.DeleteAccountMessage.ToText()}\n\n{StringId.DeleteAccountConfirmMessage.ToText()}",
            StringId.DeleteButton.ToText(),
            StringId.CancelButton.ToText(),
            AskAccountDeletionConfirmation);
        question.IsDestructive = true;
        AttachedView?.OpenMessageBox(question);
    }

    /// <summary>
    /// Reports the outcome either way, but authorizes again only after a successful deletion; a
    /// failure leaves the session as it is.
    /// </summary>
    public void OnAccountDeletionResult(bool result)
    {
        AttachedView?.OpenMessageBox(MessageBoxDialogViewModel.CreateNegative(
            StringId.DeleteAccountTitle.ToText(),
            result ? StringId.DeleteAccountCompletedMessage.ToText() : StringId.SomethingWentWrongMessage.ToText(),
            StringId.CompletedButton.ToText(),
            NotifyAccountDeletionResult));
        if (result)
            SettingsModel.Authorize();
    }

    protected override void HandleOnCreateView(SettingsDialogViewModel? args)
    {
        // The page is chosen before the model is initialized. With null or plain shared arguments
        // the pattern does not match, and the view keeps its own page.
        if (args is SettigsViewModel settings)
            AttachedView?.SetActivePage(settings.StartPage);
        SettingsModel.Initialize();
    }

    protected override void OnAttachView(IZandleSettingsView view)
    {
        // A changed user initializes the model again, while the two streams below carry the values
        // to the view.
        Disposables.Add(SettingsModel.OnUserChanged().Subscribe(_ => SettingsModel.Initialize()));
        Disposables.Add(SettingsModel.User().Subscribe(OnUserChanged));
        Disposables.Add(SettingsModel.Credentials().Subscribe(OnCredentialsChagned));
    }

    protected override void OnHandleMessageBoxDialogResult(MessageBoxDialogResult result)
    {
        if (result is { RequestCode: AskAccountDeletionConfirmation, IsPositive: true })
            AttachedView?.OpenAccountDeletion();
    }

    /// <summary>
    /// A null user is passed over, so the view keeps the name and avatar it last got.
    /// </summary>
    private void OnUserChanged(ZandleUser? user)
    {
        if (user is not null)
            AttachedView?.SetUser(user.Name, user.Avatar);
    }

    private void OnCredentialsChagned(NimbalCredentials? credentials)
    {
        if (credentials is not null)
            AttachedView?.SetUserGuest(credentials.IsAnonymous);
    }
}
