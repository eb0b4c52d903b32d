/*
 * Builds one card that serves all pages of the sign-in dialog: the list of known people, the
 * sign-in form and the registration form. Register gives the scene registry the callback that runs
 * Build, which creates the widgets of every page at once. The rest of the class then switches them
 * on and off by page, so the order of creation here fixes their order on the card.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class IdentityDialogScene
{
    /// <summary>
    /// Limits the rows that Ask creates, however many people the device knows.
    /// </summary>
    private const int MostPeople = 5;

    private static readonly Template<SettingsChoiceItemView> s_person = new(static parent => Kit.ChoiceRow(parent, string.Empty, Icons.User));

    private AbstractButton _btnClose = null!;
    private LocalizedText _title = null!;
    private TextLabel _reason = null!;
    private TextLabel _note = null!;
    private TextLabel _refusal = null!;
    private SceneObject _people = null!;
    private TextField _name = null!;
    private TextField _email = null!;
    private TextField _password = null!;
    private Views.RegularButton _btnConfirm = null!;
    private Views.RegularButton _btnOther = null!;

    public static void Register() => SceneRegistry.Register<IdentityDialogScene>(static scene => scene.Build());

    private void Build()
    {
        // The shade is not kept and gets no touch listener here, so leaving goes through the close
        // button or the back button.
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var title = Kit.DialogTitle(card, string.Empty);
        title.Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);
        _title = title.Object.Get<LocalizedText>()!;
        // The text is fixed; Ask shows it only when the question is a confirmation.
        _reason = Kit.DialogText(card, StringId.DeleteAccountSignInMessage);
        _reason.Color = Palette.Ink;
        _note = Kit.DialogText(card, string.Empty);
        _note.FontSize = Kit.FontSize.Caption;
        _refusal = Kit.DialogText(card, string.Empty);
        _refusal.Color = Palette.Danger;

        // Stays an empty column until Ask adds a row for each person.
        _people = new SceneObject("People", card);
        _people.Add<ColumnLayout>();
        _people.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 120, -1));
        _name = Kit.TextField(card, StringId.NameInput);
        _email = Kit.TextField(card, StringId.EmailInput);
        _password = Kit.TextField(card, StringId.PasswordInput, isSecret: true);
        (_name.Next, _email.Next) = (_email, _password);

        // The texts of this button and the next are only a start, since Show sets both anew for
        // each page.
        _btnConfirm = Kit.PrimaryButton(card, StringId.SignInButton);
        _btnOther = Kit.TextButton(card, StringId.OtherAccountButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
