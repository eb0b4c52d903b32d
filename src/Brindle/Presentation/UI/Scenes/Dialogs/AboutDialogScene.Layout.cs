/*
 * Builds the about dialog: a shade, and on it a card with the tile, the game's title, the version,
 * the makers and a close button. Build fills the three fields to which OnCreateScene attaches its
 * handlers.
 */
using Kestrova.Common.Data.Config;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class AboutDialogScene
{
    private TouchView _closeArea = null!;
    private AbstractButton _btnClose = null!;
    private Button _icon = null!;

    public static void Register() => SceneRegistry.Register<AboutDialogScene>(static scene => scene.Build());

    private void Build()
    {
        _closeArea = Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        _icon = BuildIcon(card);
        Kit.DialogTitle(card, StringId.GameTitle);
        // The version takes the place of "[n]" in the localized text; a translation without that
        // mark is shown unchanged.
        Kit.DialogText(card, StringId.BuildVersionText.ToText().Replace("[n]", ApplicationDetails.Version, StringComparison.Ordinal));
        Kit.Makers(card);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>The tile that everybody knows.</summary>
    private static Button BuildIcon(SceneObject card)
    {
        var icon = Kit.Surface(card, Color.Clear, 0, "Icon");
        // The surface is transparent, yet it has to catch the pointer for taps to reach the button
        // added to it.
        icon.CatchesPointer = true;
        icon.Object.Add<LayoutElement>(static element => element.PreferredSize = new(300, 380));
        var tile = DiceView.Build(icon.Object);
        tile.SetDice(6, 6);
        // Only the tile is shrunk and tilted; the layout size of 300 by 380 belongs to its parent.
        tile.Transform.LocalScale = new(0.85f, 0.85f, 1);
        tile.Transform.LocalEulerAngles = new(0, 0, 12);
        return icon.Object.Add<Button>(static button => button.PressedScale = 0.98f);
    }
}
