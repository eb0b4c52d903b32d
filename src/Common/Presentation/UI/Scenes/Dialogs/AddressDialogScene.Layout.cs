/*
 * Builds the address dialog's widgets in code and keeps those that the rest of the class fills and
 * wires. Register gives the scene registry the callback that runs Build. The fields hold null
 * until then, so Build has to run before OnCreateScene touches them.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class AddressDialogScene
{
    private TouchView _closeArea = null!;
    private TextLabel _address = null!;
    private Views.RegularButton _btnCopy = null!;
    private AbstractButton _btnClose = null!;

    public static void Register() => SceneRegistry.Register<AddressDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Kit.DialogTitle(card, StringId.AddressTitle).Object.Get<LayoutElement>()!.PreferredSize = new(Kit.DialogWidth - 240, -1);
        Kit.DialogText(card, StringId.AddressMessage);
        // Starts empty, because the address is known only once OnCreateScene reads the scene
        // arguments.
        _address = Kit.DialogText(card, string.Empty);
        _address.Color = Palette.Ink;
        _btnCopy = Kit.PrimaryButton(card, StringId.CopyAddressButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }
}
