/*
 * Lays out the dialog that introduces a new player to his given name and picture: avatar and name
 * in one block, then a text and the buttons to save or log in. Build fills the fields that the
 * other half of the class binds; name and picture stay blank until they are set.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class WhoAreYouDialogScene
{
    private const float AvatarSize = 280;

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnSaveName = null!;
    private AbstractButton _btnLoginWithFacebook = null!;
    private ImageView _avatar = null!;
    private TextLabel _nameText = null!;
    private IndeterminateProgressBar _savingIndicator = null!;

    public static void Register() => SceneRegistry.Register<WhoAreYouDialogScene>(static scene => scene.Build());

    private void Build()
    {
        // The touch view is not kept, so no listener is put on the shade here, unlike in dialogs
        // that close on a touch outside.
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.WhoAreYouTitle);
        var person = new SceneObject("Person", card);
        // The block is 280 + 100 = 380 high, which leaves room under the avatar for the name.
        person.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 120, AvatarSize + 100));
        _avatar = Kit.Avatar(person, AvatarSize);
        _avatar.Transform.Place(new(0.5f, 1), AvatarSize, AvatarSize);
        _savingIndicator = Kit.Spinner(person, AvatarSize + 36);
        // The ring is 316 wide against 280 and is raised by 18, half the difference, so both share
        // a centre 140 below the top: 316 / 2 - 18 = 140.
        _savingIndicator.Transform.Place(new(0.5f, 1), AvatarSize + 36, AvatarSize + 36, 0, 18);
        _nameText = Kit.Text(person, string.Empty, Kit.FontSize.Button, FontFace.Bold);
        _nameText.Transform.Bottom(72);
        Kit.DialogText(card, StringId.WhoAreYouText);
        _btnSaveName = Kit.PrimaryButton(card, StringId.WhoAreYouSaveButton);
        _btnLoginWithFacebook = Kit.TextButton(card, StringId.LoginFacebookButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
