/*
 * Builds a small dialog with an icon, a text and a close button. The text is left empty here,
 * because the message is known only when OnCreateScene reads the arguments.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class InfoDialogScene
{
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private TextLabel _message = null!;

    public static void Register() => SceneRegistry.Register<InfoDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        var place = new SceneObject("Icon", card);
        // The place reserves the same 96 that the icon is drawn with, so change both together.
        place.Add<LayoutElement>(static element => element.PreferredSize = new(96));
        Kit.Icon(place, Icons.Info, 96, Palette.Primary);
        _message = Kit.DialogText(card, string.Empty);
        // Set after Kit.DialogText, so it overrides whatever alignment that gave.
        _message.Align = HorizontalAlign.Left;
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
