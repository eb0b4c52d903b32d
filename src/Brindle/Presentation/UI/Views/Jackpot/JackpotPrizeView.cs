/*
 * Shows one slot of the jackpot board, with a text and a light that grows and shrinks. Build takes
 * the place from JackpotBoard, makes the golden slot for the middle index and a usual one for the
 * rest, and both end in Complete, which stores the parts and puts the light out. SetSelected then
 * animates the light's scale between zero and its stored full size.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>A slot at the foot of the board with what it holds, and a light of its own.</summary>
public sealed class JackpotPrizeView : View
{
    private const float LightSeconds = 0.15f;
    private const float TextHeight = 76;

    private TextLabel _valueText = null!;
    private Transform _light = null!;
    /// <summary>
    /// The light's scale when fully lit, which is the goal on selecting.
    /// </summary>
    private Vector3 _startScale;
    private bool _selected;
    private Routine? _selectionRoutine;

    public static JackpotPrizeView Build(SceneObject board, int index)
    {
        var (left, width) = JackpotBoard.Slot(index);
        var height = JackpotBoard.PostTop - JackpotBoard.Floor;
        var slot = new SceneObject("Slot", board);
        // Slot gives the left end from the middle of the board, so half the width is added: slot 0
        // starts at 0 and the middle one at 440, 112 wide.
        slot.Transform.Place(Vector2.Zero, width, height, left + JackpotBoard.Width / 2);
        return index == JackpotBoard.SlotsCount / 2 ? Jackpot(slot, width, height) : Usual(slot, width, height);
    }

    public void SetPrizeValue(string value) => _valueText.Text = value;

    public void SetSelected(bool selected)
    {
        // Repeating the current state would restart the animation for nothing.
        if (selected == _selected)
            return;

        _selected = selected;
        // The running animation has to end first, or two of them would write the same scale.
        StopSelectionRoutine();
        // Starts from the present scale, so a change halfway turns round without a jump.
        var (from, to) = (_light.LocalScale, selected ? _startScale : Vector3.Zero);
        _selectionRoutine = StartContinuesAction(LightSeconds, 0, progress => _light.LocalScale = Vector3.Lerp(from, to, progress));
    }

    /// <summary>
    /// Leaves the light at whatever scale it has reached and does not touch the selected state.
    /// </summary>
    public void StopSelectionRoutine() => StopContinuesAction(_selectionRoutine);

    private static JackpotPrizeView Usual(SceneObject slot, float width, float height)
    {
        var light = Light(slot, Palette.OnColor.WithAlpha(0.26f), width, height);
        var text = Kit.Text(slot, "", Kit.FontSize.Body, FontFace.Bold, Palette.OnColor);
        text.Transform.Bottom(TextHeight, 20, 14, 14);
        return Complete(slot, light, text);
    }

    /// <summary>The golden one, whose word stands upright as the slot is narrow.</summary>
    private static JackpotPrizeView Jackpot(SceneObject slot, float width, float height)
    {
        var ground = Kit.Surface(slot, Color.White, 16, "Gold");
        // The side insets keep the gold clear of the posts, whose inner halves reach 7 into the
        // slot on either side.
        ground.Transform.Fill(JackpotBoard.PostRadius, 14, JackpotBoard.PostRadius, 10);
        ground.Gradient = Palette.RewardGradient;
        // Dims the gold while the slot is not selected; the light is created after it and so
        // covers it when grown.
        Kit.Surface(ground.Object, Color.Black.WithAlpha(0.32f), 16, "Dark");
        var light = Kit.Surface(slot, Color.White, 16, "Light");
        light.Transform.Center(width - 2 * JackpotBoard.PostRadius, height - 24, 0, -2);
        (light.Gradient, light.Shadow) = (Palette.RewardGradient, new(Palette.Reward, 0, 40));
        var text = Kit.Text(slot, "", 36, FontFace.Bold, Palette.OnReward);
        // Width and height are swapped because the label is turned by 90 degrees: its 166 run up
        // the slot and its 76 lie across the 112.
        text.Transform.Center(height - 44, TextHeight, 0, -2);
        text.Transform.LocalEulerAngles = new(0, 0, 90);
        return Complete(slot, light.Transform, text);
    }

    private static Transform Light(SceneObject slot, Color color, float width, float height)
    {
        var light = Kit.Surface(slot, Color.White, 0, "Light");
        // Fades from fully transparent to the given colour, so the light has no hard edge at one
        // end.
        light.Gradient = new(color.WithAlpha(0), color);
        light.Transform.Place(new(0.5f, 0), width - 2 * JackpotBoard.PostRadius, height);
        return light.Transform;
    }

    private static JackpotPrizeView Complete(SceneObject slot, Transform light, TextLabel text) => slot.Add<JackpotPrizeView>(view =>
    {
        (view._valueText, view._light, view._startScale) = (text, light, light.LocalScale);
        // The full scale must be stored before this line; otherwise zero would be kept as the goal
        // and the light would never appear.
        light.LocalScale = Vector3.Zero;
    });
}
