/*
 * Sets up the bonus animation: an overlay for the bubbles and the points on their way, of which
 * the start is the button itself. The end and the place for the total are children of the score,
 * so they move along with it.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class AddNumbersBonusScoreBehaviour
{
    private const float FlightSeconds = 0.5f;
    private const float BelowScore = 70;
    private const float BesideScore = 76;

    /// <summary>Over the whole screen: bubbles fly from the button past the middle of the parent to the score.</summary>
    public static AddNumbersBonusScoreBehaviour Build(SceneObject parent, GameHintButton addNumbers, NumericTextView score)
    {
        var bonus = new SceneObject("AddNumbersBonus", parent);
        // The overlay covers its parent, so it must let presses through to what lies below.
        bonus.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        var middle = new SceneObject("Middle", bonus);
        middle.Transform.Center(0, 0, 190, 0);
        var end = new SceneObject("BonusEnd", score.Object);
        end.Transform.Center(0, 0, 0, -BelowScore);
        var total = new SceneObject("BonusTotal", score.Object);
        // 76 - 150 gives -74, because PlayBonusScoreAnimation adds the 150 of s_scoreOffset again
        // before it launches the total.
        total.Transform.Place(new(1, 0.5f), 0, 0, BesideScore - s_scoreOffset.X);
        var points = ScoreProjectileManager.Build(bonus);
        points.Initialize(ScoreProjectileView.CreateTemplate());
        return bonus.Add<AddNumbersBonusScoreBehaviour>(view =>
        {
            (view._btnAddNumbersHint, view._score, view._scoreProjectileManager) = (addNumbers, score, points);
            (view._startPoint, view._middlePoint) = (addNumbers.Transform, middle.Transform);
            (view._endPoint, view._scoreProjectilePoint) = (end.Transform, total.Transform);
            // Pop also reads its duration from this curve.
            view._animationCurve = Curve.Ease(FlightSeconds);
        });
    }
}
