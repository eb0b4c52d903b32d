using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card with a prize on its face, which turns over and, when it is the player's, rises above the others.</summary>
public sealed partial class AdPrizeCardView : AbstractButton
{
    private const float HalfFlipSeconds = 0.1f;
    private const float GrowthSeconds = 0.2f;
    private const float LargestScale = 1.2f;

    /// <summary>Degrees at which the card stands on its edge: where the first half of a flip ends, and where the second begins.</summary>
    private static readonly Vector2 s_flipAngles = new(90, -90);

    private readonly Curve _flipScaleInCurve = Curve.Ease(1);
    private readonly Curve _flipScaleOutCurve = Curve.Ease(1);
    private readonly List<Routine> _flipAnimation = [];
    private float _angle;
    private float _scale = 1;

    /// <summary>The side that is up, or will be once the card has turned.</summary>
    public CardSide TargetSide { get; private set; }

    public CardSide Side
    {
        get;
        private set
        {
            field = value;
            _cardFace.SetActive(value == CardSide.Head);
            _cardBack.SetActive(value == CardSide.Tails);
        }
    }

    public bool IsCardSelected { get; private set; }

    public void SetSide(CardSide side, bool animate, bool withScaleAnimation)
    {
        if (side == TargetSide)
            return;

        TargetSide = side;
        StopFlipAnimations();
        if (animate)
            PlayFlipAnimation(withScaleAnimation);
        else
            Side = side;
    }

    public override void SetSelected(bool selected)
    {
        if (IsCardSelected == selected)
            return;

        IsCardSelected = selected;
        AnimationsUtils.CreateTransition(_selectionEnterAnimation, _selectionExitAnimation, selected).Run();
    }

    public void SetContentSelected(bool selected)
    {
        _indicatorSelected.SetActive(selected);
        _prizeHighlighting.SetActive(selected);
        _prizeIconBackground.SetActive(!selected);
    }

    public void SetPrize(int prize) => _prize.Text = prize.ToReadableNumber();

    public void StopFlipAnimations()
    {
        _flipAnimation.ForEach(StopContinuesAction);
        _flipAnimation.Clear();
    }

    /// <summary>Goes on from the angle and the size that it has.</summary>
    private void PlayFlipAnimation(bool withScaleAnimation)
    {
        var (startAngle, startScale) = (_angle, _scale);
        Step(HalfFlipSeconds, 0, progress => Turn(float.Lerp(startAngle, s_flipAngles.X, progress), _scale), () => Side = TargetSide);
        Step(HalfFlipSeconds, HalfFlipSeconds, progress => Turn(float.Lerp(s_flipAngles.Y, 0, progress), _scale));
        if (!withScaleAnimation)
            return;

        Step(GrowthSeconds, 0, progress => Turn(_angle, float.Lerp(startScale, LargestScale, _flipScaleInCurve.Evaluate(progress))));
        Step(GrowthSeconds, GrowthSeconds, progress => Turn(_angle, float.Lerp(LargestScale, 1, _flipScaleOutCurve.Evaluate(progress))));
    }

    private void Step(float duration, float delay, IEnumeratorCallback callback, IEnumeratorCompletedCallback? onComplete = null) =>
        _flipAnimation.Add(StartContinuesAction(duration, delay, callback, onComplete));

    /// <summary>The world is flat: a card that turns gets narrower.</summary>
    private void Turn(float angle, float scale)
    {
        (_angle, _scale) = (angle, scale);
        _cardContent.LocalScale = new(scale * MathF.Cos(angle * (MathF.PI / 180)), scale, 1);
    }
}
