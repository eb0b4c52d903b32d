/*
 * Shows the weight left in a hand on a small card, or a tick in its place. Build makes the card
 * inactive and gives the view its label, icon and two animations. SetWeight picks which of the two
 * is seen, and SetVisible runs the enter or exit animation; neither calls the other.
 */
using System.Globalization;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The pips left in a hand after the round, or a tick for whoever has played out.</summary>
public sealed class HandWeightView : View
{
    private TextLabel _weight = null!;
    private Image _emptyHand = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;
    /// <summary>
    /// Starts false to match the inactive card, so the first SetVisible(true) runs the enter
    /// animation.
    /// </summary>
    private bool _visible;

    public static HandWeightView Build(SceneObject parent)
    {
        var root = new SceneObject("HandWeight", parent);
        root.Transform.Center(112, 88);
        var card = Kit.Surface(root, Palette.Card, 44, "Card");
        card.Shadow = new(Palette.Shadow, 6, 20);
        card.Object.SetActive(false);
        return root.Add<HandWeightView>(view =>
        {
            view._weight = Kit.Text(card.Object, "0", Kit.FontSize.Button, FontFace.Bold);
            view._emptyHand = (Image)Kit.Icon(card.Object, "Environment/Sprites/PinCheck", 64, Palette.Done);
            (view._enterAnimation, view._exitAnimation) = (Motions.Enter(root, card.Object), Motions.Exit(root, card.Object));
        });
    }

    /// <param name="weight">-1 for whoever has emptied the hand.</param>
    public void SetWeight(int weight)
    {
        _weight.Text = weight.ToString(CultureInfo.InvariantCulture);
        // Zero is still a number: 0 shows "0", while -1 hides the label and shows the tick.
        _weight.Object.SetActive(weight >= 0);
        _emptyHand.Object.SetActive(weight < 0);
    }

    public void SetVisible(bool visible)
    {
        // A repeated value returns here, so callers may repeat the state without restarting the
        // animation.
        if (visible == _visible)
            return;
        _visible = visible;
        AnimationsUtils.CreateTransition(_enterAnimation, _exitAnimation, visible).Run();
    }
}
