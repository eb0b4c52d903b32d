/*
 * Builds the dialog that asks the player to rate the game: a bow of stars, a title, a message and
 * the buttons. Register gives the scene registry the callback that runs Build, and the button
 * fields hold null until it has run.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class RateAppDialogScene
{
    private AbstractButton _btnRate = null!;
    private AbstractButton _btnLater = null!;
    private AbstractButton _btnClose = null!;

    public static void Register() => SceneRegistry.Register<RateAppDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Shade(Object);
        var card = Kit.DialogCard(Object);
        Stars(card);
        Kit.DialogTitle(card, StringId.DoYouLikeGameTitle);
        Kit.DialogText(card, StringId.RateAppMessage);
        _btnRate = Kit.PrimaryButton(card, StringId.RateButton);
        _btnLater = Kit.TextButton(card, StringId.LaterButton);
        _btnClose = Kit.DialogCloseButton(card);
        (SceneTransitionIn, SceneTransitionOut) = Kit.PopTransition(Object, card);
    }

    /// <summary>Five of them in a bow, the middle one in front.</summary>
    private static void Stars(SceneObject card)
    {
        var bow = new SceneObject("Stars", card);
        bow.Add<LayoutElement>(static element => element.PreferredSize = new(Kit.DialogWidth - 120, 230));
        // Goes from the outside in, because stars created later lie over earlier ones.
        foreach (var place in (int[])[-2, 2, -1, 1, 0])
        {
            // The middle star is 176 wide, its neighbours 152 and the outer ones 128.
            var size = 176 - 24 * Math.Abs(place);
            var star = Kit.Icon(bow, "Images/StarGold", size, Color.White);
            // The square bends the row into a bow: the heights are 24, 10 and -32 from the middle
            // outwards. The outer stars sit 252 to either side.
            star.Transform.Center(size, size, place * 126, 24 - 14 * place * place);
            // Tilts each star away from the middle, by 18 degrees at the ends and in opposite
            // directions left and right.
            star.Transform.LocalEulerAngles = new(0, 0, -9 * place);
        }
    }
}
