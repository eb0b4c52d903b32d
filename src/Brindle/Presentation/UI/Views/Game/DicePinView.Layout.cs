/*
 * Builds the pin and decides its colours and its width. The root stays in place while the content
 * under it is shown and hidden by the animations. SetState leads to Paint, whereas each change of
 * score, scoring or room leads to ShowBody, which measures the score and sizes the body anew.
 */
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

public sealed partial class DicePinView
{
    private const float BadgeSize = 56;
    /// <summary>
    /// Leaves the badge the same margin at the left as above and below it.
    /// </summary>
    private const float Edge = (PinView.BodyHeight - BadgeSize) / 2;

    /// <summary>The mark of an end that the tile fits but will not join.</summary>
    public static Color Rejected { get; } = Color.Hex("#1B503D");

    private static readonly ColorGradient s_question = new(Color.Hex("#FFFDF5"), Color.Hex("#FAF3E1"));
    /// <summary>
    /// Static initializers run in the order of the text, so Rejected has to stay above this line,
    /// or the gradient would end in an unset colour.
    /// </summary>
    private static readonly ColorGradient s_rejected = new(Color.Hex("#22604A"), Rejected);
    private static readonly Color s_rejectedInk = Color.Hex("#CFE6DA");

    private PinView _pin = null!;
    private Panel _badge = null!;
    private Graphic _iconSelected = null!;
    private Graphic _iconRejected = null!;
    private TextLabel _iconQuestion = null!;
    private TextLabel _scoreText = null!;
    private Button _selfButton = null!;
    private AbstractAnimation _enterAnimation = null!;
    private AbstractAnimation _exitAnimation = null!;
    private AbstractAnimation _onScoreChangedAnimation = null!;

    /// <summary>Its object's middle is where the tip points.</summary>
    public static DicePinView Build(SceneObject parent)
    {
        var root = new SceneObject("DicePin", parent);
        root.Transform.Center(0, 0);
        var content = new SceneObject("Content", root);
        content.Transform.Center(0, 0);
        content.SetActive(false);
        return root.Add<DicePinView>(view =>
        {
            view._pin = PinView.Build(content);
            var body = view._pin.Body;
            // The button takes no clicks until SetState shows the pin.
            view._selfButton = body.Add<Button>(button => (button.Interactable, button.PressTarget) = (false, content.Transform));
            view._badge = Kit.Surface(body, Color.White, name: "Badge");
            view._badge.Transform.Place(new(0, 0.5f), BadgeSize, BadgeSize, Edge);
            view._iconSelected = Kit.Icon(view._badge.Object, "Environment/Sprites/PinCheck", 48, Palette.Reward);
            view._iconRejected = Kit.Icon(view._badge.Object, "Environment/Sprites/PinCross", 48, s_rejectedInk);
            view._iconQuestion = Kit.Text(view._badge.Object, "?", Kit.FontSize.Body, FontFace.Bold, Palette.Primary);
            view._scoreText = Kit.Text(body, "0", Kit.FontSize.Body, FontFace.Bold);
            view._enterAnimation = Motions.Enter(root, content, 0.18f, 0.8f);
            view._exitAnimation = Motions.Exit(root, content);
            view._onScoreChangedAnimation = Motions.Scale(root, view._scoreText.Transform, 1.25f, 1, Curve.EaseOut(0.25f));
            // Gives the body a size before any setter is called: scoring is off at first and the
            // room unlimited, so it is as wide as it is high and does not lean.
            view.ShowBody();
        });
    }

    /// <summary>
    /// SetState calls this for shown states alone, so the last arm of each switch serves Selected,
    /// and a pin that is leaving keeps its last look.
    /// </summary>
    private void Paint(PinState state)
    {
        _pin.SetGradient(state switch
        {
            PinState.Question => s_question,
            PinState.Rejected => s_rejected,
            _ => null,
        });
        _badge.Color = state switch
        {
            PinState.Question => Palette.PrimarySoft,
            PinState.Rejected => s_rejectedInk.WithAlpha(0.16f),
            _ => Color.White,
        };
        _scoreText.Color = state switch
        {
            PinState.Question => Palette.Ink,
            PinState.Rejected => s_rejectedInk,
            _ => Color.Hex("#4A2C06"),
        };
        _iconQuestion.Object.SetActive(state == PinState.Question);
        _iconRejected.Object.SetActive(state == PinState.Rejected);
        _iconSelected.Object.SetActive(state == PinState.Selected);
    }

    /// <summary>The body is as wide as its score, and leans inward where it would leave the cloth.</summary>
    private void ShowBody()
    {
        // Measured from the text as it is now, so SetScore has to set the text before it calls
        // ShowBody.
        var scoreWidth = _isScoringEnabled ? ((ILayoutSize)_scoreText).PreferredSize.X : 0;
        var width = _isScoringEnabled ? Edge + BadgeSize + 10 + scoreWidth + 24 : PinView.BodyHeight;
        // Missing room on the left counts as positive, on the right as negative. A body 200 wide
        // with 60 on the left and ample room on the right gives 100 - 60 = 40; with 60 and 80 the
        // two lacks partly cancel out, and 20 is left.
        var lean = Math.Max(0, width / 2 - _roomLeft) - Math.Max(0, width / 2 - _roomRight);
        // The lean is held to half of what the body is wider than it is high. Without a score that
        // is 0, so such a pin stays centred even at the edge.
        var most = Math.Max(0, width / 2 - PinView.BodyHeight / 2);
        _pin.SetBody(width, Math.Clamp(lean, -most, most));
        _scoreText.Transform.Place(new Vector2(0, 0.5f), scoreWidth + 2, PinView.BodyHeight, Edge + BadgeSize + 10);
    }
}
