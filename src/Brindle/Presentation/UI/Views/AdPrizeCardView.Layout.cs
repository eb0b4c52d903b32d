/*
 * Builds the object tree of one prize card and hands its parts to the view that turns and selects
 * it. Build nests a face and a back under a shared content node, then fills the view's fields
 * inside the Tappable callback. SetSide, SetSelected and SetContentSelected all work on those
 * fields, so a card has to come from Build. A flip scales the content node, while selection scales
 * and turns the outer item, so the two movements can overlap without writing to the same
 * transform.
 */
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class AdPrizeCardView
{
    public const float Width = 290;
    public const float Height = 410;

    private const float SelectedScale = 1.2f;
    private const float SelectionSeconds = 0.3f;
    /// <summary>
    /// Shared by the ground under the chip and the medal on the back, so both circles keep one size
    /// when the card turns.
    /// </summary>
    private const float IconGroundSize = 168;

    /// <summary>
    /// Holds both sides; Turn narrows and widens this node during a flip.
    /// </summary>
    private Transform _cardContent = null!;
    private SceneObject _cardFace = null!;
    private SceneObject _cardBack = null!;
    private TextLabel _prize = null!;
    private SceneObject _prizeHighlighting = null!;
    private SceneObject _prizeIconBackground = null!;
    private SceneObject _indicatorSelected = null!;
    private AbstractAnimation _selectionEnterAnimation = null!;
    private AbstractAnimation _selectionExitAnimation = null!;

    /// <param name="tilt">Degrees; the player's card stands upright.</param>
    public static AdPrizeCardView Build(SceneObject parent, float x, float tilt)
    {
        var item = new SceneObject("Card", parent);
        // The sign of the tilt is dropped for the height: tilts of 6 and -6 both give y = -30, and
        // an upright card stays at 0.
        item.Transform.Center(Width, Height, x, -MathF.Abs(tilt) * 5);
        item.Transform.LocalEulerAngles = new(0, 0, tilt);
        // A node between the item, which selection scales, and the content, which a flip scales;
        // Tappable gets it as its second object.
        var pressed = new SceneObject("Pressed", item);
        var content = new SceneObject("CardContent", pressed);
        var (face, back) = (BuildFace(content), BuildBack(content));

        // The face and back must be assigned before Side, whose setter switches both on or off.
        // Both sides are set to Tails explicitly because the enum's zero value is Head: without
        // that, a first SetSide(Head) would match TargetSide and return without turning the card.
        return Kit.Tappable<AdPrizeCardView>(item, pressed, view =>
        {
            view.DisabledLook = null;
            (view._cardContent, view._cardFace, view._cardBack) = (content.Transform, face.Object, back);
            (view._prize, view._prizeHighlighting) = (face.Prize, face.Highlighting);
            (view._prizeIconBackground, view._indicatorSelected) = (face.IconBackground, face.Selected);
            // Selecting grows the card to 1.2 and turns it upright; the exit animation brings back
            // scale 1 and the tilt given to Build.
            view._selectionEnterAnimation = Select(item, SelectedScale, 0, Curve.Overshoot(SelectionSeconds));
            view._selectionExitAnimation = Select(item, 1, tilt, Curve.Ease(SelectionSeconds));
            (view.TargetSide, view.Side) = (CardSide.Tails, CardSide.Tails);
            view.SetContentSelected(false);
        });
    }

    /// <summary>
    /// Highlighting and IconBackground take the same place on the face, both at y = 52, and
    /// SetContentSelected shows one or the other. The prize label belongs to neither, so it stays
    /// visible in both states.
    /// </summary>
    private static (SceneObject Object, TextLabel Prize, SceneObject Highlighting, SceneObject IconBackground, SceneObject Selected) BuildFace(SceneObject content)
    {
        var face = BuildCard(content, "Face", Palette.Card);
        var highlighting = new SceneObject("Highlighting", face);
        var frame = Kit.Surface(highlighting, Palette.RewardSoft, Kit.CardRadius, "Frame");
        (frame.BorderWidth, frame.BorderColor) = (14, Palette.Reward);
        Kit.Drawing(highlighting, "Sprites/ChipsMany", 190).Transform.AnchoredPosition = new(0, 52);
        var ground = Kit.Surface(face, Palette.RewardSoft, name: "IconBackground");
        ground.Transform.Center(IconGroundSize, IconGroundSize, 0, 52);
        Kit.Drawing(ground.Object, "Sprites/Chip", 104);
        var prize = Kit.Text(face, string.Empty, 76, FontFace.Bold, Palette.RewardInk);
        prize.Transform.Bottom(100, 40, 28, 28);
        var selected = Kit.Surface(face, Palette.Done, name: "Selected");
        selected.Transform.Place(new(0.5f, 1), 72, 72, 0, 36);
        (selected.BorderWidth, selected.BorderColor) = (6, Palette.Card);
        Kit.Icon(selected.Object, Icons.Check, 40, Palette.OnColor);
        return (face, prize, highlighting, ground.Object, selected.Object);
    }

    /// <summary>The wood of the tiles' backs around the green of the table.</summary>
    private static SceneObject BuildBack(SceneObject content)
    {
        var back = BuildCard(content, "Back", Palette.Card);
        var field = Kit.Surface(back, Color.White, 30, "Field");
        field.Gradient = Palette.PrimaryGradient;
        field.Transform.Fill(16, 16, 16, 16);
        Kit.Surface(field.Object, Palette.OnColor.WithAlpha(0.14f), name: "Medal").Transform.Center(IconGroundSize, IconGroundSize);
        Kit.Icon(field.Object, Icons.StarFilled, 96, Palette.OnColor);
        return back;
    }

    /// <summary>
    /// Both sides get the same corner, shadow and pointer handling, so the card reacts to taps
    /// whichever side is active.
    /// </summary>
    private static SceneObject BuildCard(SceneObject content, string name, Color color)
    {
        var card = Kit.Surface(content, color, Kit.CardRadius, name);
        (card.Shadow, card.CatchesPointer) = (new(Palette.Shadow, 12, 40), true);
        return card.Object;
    }

    /// <summary>
    /// Scale and rotation share one curve, which also carries the duration, so both run in step and
    /// end together.
    /// </summary>
    private static AnimationGroup Select(SceneObject item, float scale, float angle, Curve curve) => Motions.Together(
        item,
        Motions.Scale(item, item.Transform, null, scale, curve),
        item.Add<RotationAnimation>(turn => (turn.Target, turn.AnimationCurve, turn.AnimationParams) = (item.Transform, curve, new() { EndRotation = new(0, 0, angle) })));
}
