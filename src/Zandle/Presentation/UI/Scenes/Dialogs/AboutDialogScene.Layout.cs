/*
 * Builds the about card over a shade that doubles as a close area: the game's title as a logo that
 * can be tapped, the version, the makers, and buttons for contact and closing. The version and the
 * contact button start without text and get it from SetAppVersion and SetContactUsEmail. BindView
 * needs the fields set here.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class AboutDialogScene
{
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private AbstractButton _btnContactUs = null!;
    private Button _btnLogo = null!;
    private TextLabel _appVersion = null!;

    public static void Register() => SceneRegistry.Register<AboutDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _btnLogo = BuildLogo(card);
        _appVersion = Kit.DialogText(card, string.Empty);
        Kit.Makers(card);
        _btnContactUs = Kit.TextButton(card, string.Empty);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    private static Button BuildLogo(SceneObject card)
    {
        var logo = Kit.Surface(card, Color.Clear, 0, "Logo");
        // The surface is transparent and is there to catch taps for the Button added below, over
        // the whole logo area and not just on the letters.
        logo.CatchesPointer = true;
        logo.Object.Add<LayoutElement>(static element => element.PreferredSize = new(560, 170));
        Kit.Text(logo.Object, StringId.GameTitle, 130, FontFace.Bold, Palette.Primary);
        return logo.Object.Add<Button>(static button => button.PressedScale = 0.98f);
    }
}
