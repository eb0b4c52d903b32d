/*
 * Composes a tappable card: a coloured cloth with the game's icon on the left, two lines of text,
 * and a play mark on the right. Build places the parts and keeps the two that change, the icon and
 * the details line. SetGame fills both, and may be called again when the card is to show another
 * game.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Widgets.Binders;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The way back to a game that goes on without the player. It takes the place of a competition's card.</summary>
public sealed class RunningGameCardView : AbstractButton
{
    private const float Inset = 36;
    private const float ClothSize = 160;
    private const float PlaySize = 120;
    /// <summary>
    /// 36 + 160 + 28 = 224, so the text begins 28 to the right of the cloth.
    /// </summary>
    private const float TextStart = Inset + ClothSize + 28;

    private GameIconView _icon = null!;
    private TextLabel _details = null!;

    public static RunningGameCardView Build(SceneObject parent)
    {
        var card = Kit.Card(parent);
        var cloth = Kit.Surface(card, Color.White, 36, "Cloth");
        cloth.Gradient = Palette.PrimaryGradient;
        cloth.Transform.Place(new(0, 0.5f), ClothSize, ClothSize, Inset);
        var iconPlace = new SceneObject("IconPlace", cloth.Object);
        iconPlace.Transform.Fill(14, 14, 14, 14);

        var title = Kit.Text(card, StringId.HomeGameWaitingTitle, Kit.FontSize.Button, FontFace.Bold, align: HorizontalAlign.Left);
        // The right margin, 120 + 2 * 36 = 192, is the play mark with an inset on either side of
        // it.
        title.Transform.Top(60, 56, TextStart, PlaySize + 2 * Inset);
        var details = Kit.Text(card, string.Empty, 36, color: Palette.MutedInk, align: HorizontalAlign.Left);
        details.Transform.Top(48, 126, TextStart, PlaySize + 2 * Inset);

        var play = Kit.Surface(card, Color.White, name: "Play");
        play.Gradient = Palette.PrimaryGradient;
        // Measured from the right edge, so a negative offset moves the mark inwards.
        play.Transform.Place(new(1, 0.5f), PlaySize, PlaySize, -Inset);
        Kit.Icon(play.Object, Icons.Play, PlaySize * 0.5f, Palette.OnColor).Transform.Center(PlaySize * 0.5f, PlaySize * 0.5f);

        var view = Kit.Tappable<RunningGameCardView>(card, card, view =>
            (view._icon, view._details) = (GameIconView.Build(iconPlace, Palette.OnColor), details));
        view.SelfButton!.PressedScale = 0.98f;
        return view;
    }

    public void SetGame(BrindleGameViewModel game, string opponentName)
    {
        GameButtonViewBinder.Default.Bind(_icon, game);
        // Without an opponent's name the separator would be left dangling, so the short name then
        // stands alone. The name may be empty but not null, as its length is read.
        _details.Text = opponentName.Length > 0 ? $"{game.ShortName} \u00B7 {opponentName}" : game.ShortName;
    }
}
