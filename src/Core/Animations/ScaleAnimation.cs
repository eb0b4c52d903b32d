/*
 * Interpolates the local scale of a transform from a start, read once per play or overridden, to
 * the end scale.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a change of scale ends and, when overridden, begins.</summary>
public sealed record ScaleAnimationParams
{
    /// <summary>
    /// Zero unless set, which shrinks the target to nothing.
    /// </summary>
    public Vector3 EndScale { get; init; }

    public bool OverrideStartScale { get; init; }

    public Vector3 StartScale { get; init; }
}

/// <summary>Grows or shrinks its target.</summary>
public sealed class ScaleAnimation : BaseAnimation<Transform>
{
    private Vector3 _startScale;

    public ScaleAnimationParams AnimationParams { get; set; } = new();

    protected override void OnAnimationInit() => _startScale = Target!.LocalScale;

    protected override void OnAnimationUpdate(float progress)
    {
        var start = AnimationParams.OverrideStartScale ? AnimationParams.StartScale : _startScale;
        // Not clamped, so a curve can overshoot: from 1 to 2, progress 1.1 gives 2.1.
        Target!.LocalScale = Vector3.Lerp(start, AnimationParams.EndScale, progress);
    }
}
