/*
 * Asks the player for an identity and hands the answer to the callback in the request.
 * OnCreateScene reads the request, wires the widgets, fills in the question with Ask and picks the
 * first page with Resume. Show is the one place that changes the page, and it adjusts the fields
 * and buttons to match. A chosen person or a confirmed form goes through Answer, which stores the
 * scene result and closes. The callback itself is called only in OnExitScene, so closing without
 * an answer reports null by the same path.
 */
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

/// <summary>
/// Stands in for a provider's sign-in page, and says so: the player picks somebody whom this device knows, signs in with
/// a password, or makes a new account.
/// </summary>
[SceneAttributes(Endpoint)]
public sealed partial class IdentityDialogScene : AppSceneController
{
    public const string Endpoint = "IdentityDialog";

    private IdentityRequest _request = null!;
    private Page _page;

    private enum Page
    {
        KnownPeople,
        SignIn,
        Register,
    }

    /// <summary>
    /// The name counts on every page but SignIn. Name and email are trimmed first, so an email of
    /// blanks is incomplete, while the password is taken as typed and blanks in it count.
    /// </summary>
    private bool IsComplete => _email.Text.Trim().Length > 0 && _password.Text.Length > 0 && (_page == Page.SignIn || _name.Text.Trim().Length > 0);

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _request = SceneArgs<IdentityRequest>.Read(Args) ?? throw new InvalidOperationException("Nobody asks who the player is.");
        _btnClose.OnClickListener = _ => CloseScene();
        _btnConfirm.OnClickListener = _ => Confirm();
        // Leads from the known people to SignIn, and from then on back and forth between SignIn
        // and Register; the list does not come back.
        _btnOther.OnClickListener = _ => Show(_page == Page.SignIn ? Page.Register : Page.SignIn);
        _password.Submitted += Confirm;
        // Checks again after each edit, so that the button follows the state of all three fields.
        foreach (var field in (TextField[])[_name, _email, _password])
            field.Edited += () => _btnConfirm.SetInteractable(IsComplete);
        Ask(_request.Question);
        Resume(_request.Previous);
    }

    protected override void OnBackButtonPressed() => CloseScene();

    protected override void OnExitScene()
    {
        base.OnExitScene();
        // Whoever asked waits for this call, and IdentityDialog turns down further questions until
        // it comes. The request is null if OnCreateScene failed before reading it.
        _request?.Answer(GetSceneResult<IdentityAnswer?>(null));
    }

    private void Ask(IdentityQuestion question)
    {
        var isGoogle = question.ProviderId == CloudProviders.Google;
        _title.SetLocalizedText(isGoogle ? StringId.LoginGoogleButton : StringId.LoginFacebookButton);
        _reason.Object.SetActive(question.IsConfirmation);
        _note.SetLocalizedText(StringId.LocalAccountMessage, text => text.Replace("[n]", isGoogle ? "Google" : "Facebook", StringComparison.Ordinal));
        _refusal.Object.SetActive(question.Refusal is not null);
        // Every value but CredentialAlreadyInUse picks the password text, null included, but then
        // the label is hidden by the line before.
        _refusal.SetLocalizedText(question.Refusal == CloudErrorCode.CredentialAlreadyInUse ? StringId.EmailTakenMessage : StringId.WrongPasswordMessage);
        // Takes the last entries first: of seven known people it shows the seventh down to the
        // third.
        foreach (var person in question.Known.Reverse().Take(MostPeople))
        {
            var row = s_person.Create(_people);
            row.SetTitle($"{person.Name}\n{person.Email}");
            row.OnClickListener = _ => Answer(new RememberedIdentity(person.Id));
        }
    }

    /// <summary>Goes on where a refused answer was given, but for the password.</summary>
    private void Resume(IdentityAnswer? previous)
    {
        // The fields are filled before Show, because Show checks them for completeness and focuses
        // the first empty one. After a refused sign-in the email is back, so the focus lands on
        // the password.
        switch (previous)
        {
            case EnterIdentity entered:
                _email.Text = entered.Email;
                Show(Page.SignIn);
                break;
            case RegisterIdentity registered:
                (_name.Text, _email.Text) = (registered.Name, registered.Email);
                Show(Page.Register);
                break;
            default:
                // Also reached after a refused RememberedIdentity, which has no text to restore.
                // With nobody known the list would be empty, so registration comes first.
                Show(_request.Question.Known.Count > 0 ? Page.KnownPeople : Page.Register);
                break;
        }
    }

    private void Show(Page page)
    {
        _page = page;
        var isForm = page != Page.KnownPeople;
        _people.SetActive(!isForm);
        _name.Object.SetActive(page == Page.Register);
        _email.Object.SetActive(isForm);
        _password.Object.SetActive(isForm);
        _btnConfirm.Object.SetActive(isForm);
        _btnConfirm.SetText(page == Page.Register ? StringId.CreateAccountButton : StringId.SignInButton);
        // A change of page changes which fields are required without any edit, so the button is
        // checked here too, after _page is set.
        _btnConfirm.SetInteractable(IsComplete);
        _btnOther.SetText(page switch
        {
            Page.KnownPeople => StringId.OtherAccountButton,
            Page.SignIn => StringId.CreateAccountButton,
            _ => StringId.SignInButton,
        });
        // Relies on the switching above: on SignIn the name field is inactive and is passed over
        // even when empty.
        if (isForm)
            Array.Find([_name, _email, _password], static field => field.Object.IsActive && field.Text.Length == 0)?.Focus();
    }

    private void Confirm()
    {
        // Submitting the password field calls this without the button, so a disabled button alone
        // would not stop an incomplete form.
        if (!IsComplete)
            return;
        Answer(_page == Page.Register
            ? new RegisterIdentity(_name.Text.Trim(), _email.Text.Trim(), _password.Text)
            : new EnterIdentity(_email.Text.Trim(), _password.Text));
    }

    private void Answer(IdentityAnswer answer)
    {
        SetSceneResult(answer);
        CloseScene();
    }
}
