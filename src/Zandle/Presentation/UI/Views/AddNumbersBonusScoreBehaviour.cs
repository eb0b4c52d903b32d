/*
 * Plays the bonus for the remaining add-numbers. PlayBonusScoreAnimation prepares a bubble for
 * each and starts the flights together; each Fly waits for its turn, lowers the count on the
 * button, moves its bubble and raises the score on arrival. Pop runs beside each flight and
 * removes the counter just before the end. When the flights are over, the whole bonus is launched
 * as one number beside the score.
 */
using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Pays out the add-numbers that are left when a board is cleared: a bubble for each flies to the score.</summary>
public sealed partial class AddNumbersBonusScoreBehaviour : ZandleView
{
    private const float PopLead = 0.05f;

    private static readonly Vector2 s_scoreOffset = new(150, 0);

    /// <summary>
    /// Grows to the largest count so far. Bubbles are kept and made ready again by Prepare.
    /// </summary>
    private readonly List<GameHintCounterProjectile> _projectilesPool = [];
    private ScoreProjectileManager _scoreProjectileManager = null!;
    private GameHintButton _btnAddNumbersHint = null!;
    private NumericTextView _score = null!;
    private Transform _startPoint = null!;
    private Transform _middlePoint = null!;
    private Transform _endPoint = null!;
    private Transform _scoreProjectilePoint = null!;
    private int _startSoringOrder = 10;
    private int _finalSoringOrder = 2;
    private Vector3 _middleScale = new(1.5f);
    private Curve _animationCurve = null!;
    private float _delay = 0.1f;

    /// <summary>
    /// With a score of 100, three add-numbers and 10 for each, the button counts 2, 1, 0, the score
    /// shows 110, 120, 130, and at last 30 is launched.
    /// </summary>
    public IEnumerator PlayBonusScoreAnimation(AddNumbersBonusScoreAnimationArgs args)
    {
        _score.SetNumericText(args.InitialScore);
        _btnAddNumbersHint.SetHintCount(args.AddHintCount);
        List<Routine> flights = [];
        for (var i = 0; i < args.AddHintCount; i++)
            flights.Add(StartContinuesAction(Fly(Prepare(i, args.AddHintCount - i), i, args)));
        // The flights already run side by side, so waiting for each in turn takes only as long as
        // the last: for three, 2 × 0.1 s of delay and one flight.
        foreach (var flight in flights)
            yield return flight;

        // Subtracting the converted origin leaves the offset alone in world units, without the
        // position of this object.
        var offset = Transform.ToWorld(s_scoreOffset) - Transform.ToWorld(Vector2.Zero);
        yield return _scoreProjectileManager.Launch(
            args.AddHintCount * args.ScoreForRemainingAddHint,
            _scoreProjectilePoint.WorldPosition + new Vector3(offset, 0));
    }

    private GameHintCounterProjectile Prepare(int index, int value)
    {
        // Enough as long as indexes come in order from 0, because then the pool is never short by
        // more than one.
        if (index == _projectilesPool.Count)
            _projectilesPool.Add(GameHintCounterProjectile.Template.Create(Object));
        var bubble = _projectilesPool[index];
        bubble.Transform.WorldPosition = _startPoint.WorldPosition;
        bubble.InvalidateProjectile();
        bubble.SetCounterEnabled(true);
        bubble.SetCounterValue(value);
        // Earlier bubbles lie above later ones: index 0 gets 10 and index 3 gets 7.
        bubble.SetSortingOrder(_startSoringOrder - index);
        return bubble;
    }

    private IEnumerator Fly(GameHintCounterProjectile bubble, int index, AddNumbersBonusScoreAnimationArgs args)
    {
        if (index > 0)
            yield return new WaitSeconds(_delay * index);
        _btnAddNumbersHint.SetHintCount(args.AddHintCount - index - 1);
        // At half way a quadratic curve gives its control point a weight of one half, so the
        // doubled value counts in full there: a scale of 1.5 goes in as 3.
        var (middle, middleScale) = (2 * _middlePoint.WorldPosition, 2 * _middleScale);
        bubble.SetTrailEnabled(true);
        // Not waited for, as it has to run during the flight.
        StartContinuesAction(Pop(bubble));
        yield return ContinuesIEnumerator(_animationCurve, 0, progress =>
        {
            bubble.SetTrailAlpha(Paths.Arch(progress));
            bubble.Transform.WorldPosition = Paths.Bezier(_startPoint.WorldPosition, middle, _endPoint.WorldPosition, progress);
            bubble.Transform.LocalScale = Paths.Bezier(Vector3.Zero, middleScale, Vector3.One, progress);
        });
        bubble.SetTrailEnabled(false);
        bubble.SetSortingOrder(_finalSoringOrder);
        // Worked out from the index and not added to what is shown, so the result does not depend
        // on earlier flights.
        _score.SetNumericText(args.InitialScore + args.ScoreForRemainingAddHint * (index + 1));
    }

    private IEnumerator Pop(GameHintCounterProjectile bubble)
    {
        // With a flight of 0.5 s the counter starts to leave after 0.45 s.
        yield return new WaitSeconds(_animationCurve.Duration - PopLead);
        var exit = bubble.PlayCounterExitAnimation();
        GetAudio()?.PlayAbstractButtonClickSfx();
        yield return exit;
        bubble.SetCounterEnabled(false);
        bubble.InvalidateProjectile();
    }
}
