using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class AddNumbersBonusScoreBehaviour
{
    private const float FlightSeconds = 0.5f;

    /// <summary>Over the whole screen: bubbles fly from the button past the middle of the parent to the score.</summary>
    public static AddNumbersBonusScoreBehaviour Build(
        SceneObject parent, GameHintButton addNumbers, NumericTextView score, ScoreProjectileManager points)
    {
        var bonus = new SceneObject("AddNumbersBonus", parent);
        bonus.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        var middle = new SceneObject("Middle", bonus);
        middle.Transform.Center(0, 0, 190, 0);
        return bonus.Add<AddNumbersBonusScoreBehaviour>(view =>
        {
            (view._btnAddNumbersHint, view._score, view._scoreProjectileManager) = (addNumbers, score, points);
            (view._startPoint, view._middlePoint) = (addNumbers.Transform, middle.Transform);
            (view._endPoint, view._scoreProjectilePoint) = (score.Transform, score.Transform);
            view._animationCurve = Curve.Ease(FlightSeconds);
        });
    }
}
