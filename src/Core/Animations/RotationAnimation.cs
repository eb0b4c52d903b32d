using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>The angles, in degrees, at which a turn ends and, when overridden, begins. A reference gives its world angles instead.</summary>
public sealed record RotationAnimationParams
{
    public Vector3 EndRotation { get; init; }

    public Transform? EndRotationTransform { get; init; }

    public bool OverrideStartRotation { get; init; }

    public Vector3 StartRotation { get; init; }

    public Transform? StartRotationTransform { get; init; }

    public Vector3 ActiveEndRotation => EndRotationTransform?.EulerAngles ?? EndRotation;

    public Vector3 ActiveStartRotation => StartRotationTransform?.EulerAngles ?? StartRotation;

    public bool MustUseGlobalRotation => (OverrideStartRotation && StartRotationTransform is not null) || EndRotationTransform is not null;
}

/// <summary>Turns its target, angle by angle and not along the shortest way, so that full turns are possible.</summary>
public sealed class RotationAnimation : BaseAnimation<Transform>
{
    private Vector3 _startRotation;

    public RotationAnimationParams AnimationParams { get; set; } = new();

    protected override void OnAnimationInit() => _startRotation = Target!.LocalEulerAngles;

    protected override void OnAnimationUpdate(float progress)
    {
        var start = AnimationParams.OverrideStartRotation ? AnimationParams.ActiveStartRotation : _startRotation;
        var angles = Vector3.Lerp(start, AnimationParams.ActiveEndRotation, progress);
        if (AnimationParams.MustUseGlobalRotation)
            Target!.EulerAngles = angles;
        else
            Target!.LocalEulerAngles = angles;
    }
}
