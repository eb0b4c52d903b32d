/*
 * Animates a Transform's AnchoredPosition in two dimensions, from a start to the EndPosition of
 * its parameter record. Initialisation settles the start once, first placing the target there when
 * the start is overridden, and each update interpolates from that stored point, so OnAnimationInit
 * has to run before OnAnimationUpdate.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a move among the anchors ends and, when overridden, begins; a start reference is a place in the world.</summary>
public sealed record UITweenAnimationParams
{
    public VectorConstraints Constraints { get; init; } = new();

    public Vector2 EndPosition { get; init; }

    public bool OverrideStartPosition { get; init; }

    public Vector2 StartPosition { get; init; }

    public Transform? StartPositionTransform { get; init; }
}

/// <summary>Moves its target relative to its anchors.</summary>
public sealed class UITweenAnimation : BaseAnimation<Transform>
{
    private Vector2 _startPosition;

    public UITweenAnimationParams AnimationParams { get; set; } = new();

    protected override void OnAnimationInit()
    {
        // Taken before MoveToStart overwrites both axes, so that KeepIgnoredAxes can put the
        // ignored ones back.
        var present = Target!.WorldPosition;
        if (AnimationParams.OverrideStartPosition)
        {
            MoveToStart();
            KeepIgnoredAxes(present);
        }

        // Read back after the placement, so that a start given in world space reaches the updates
        // in anchored units, like EndPosition.
        _startPosition = Target.AnchoredPosition;
    }

    protected override void OnAnimationUpdate(float progress)
    {
        var (end, constraints) = (AnimationParams.EndPosition, AnimationParams.Constraints);
        // From (10, 20) to (110, 80) at progress 0.5 this gives (60, 50), or (10, 50) with
        // IgnoreX.
        Target!.AnchoredPosition = new(
            constraints.IgnoreX ? _startPosition.X : float.Lerp(_startPosition.X, end.X, progress),
            constraints.IgnoreY ? _startPosition.Y : float.Lerp(_startPosition.Y, end.Y, progress));
    }

    private void MoveToStart()
    {
        // With a reference, StartPosition is an offset from it in world units; without one, it is
        // itself an anchored position.
        if (AnimationParams.StartPositionTransform is { } reference)
            Target!.WorldPosition = reference.WorldPosition + new Vector3(AnimationParams.StartPosition, 0);
        else
            Target!.AnchoredPosition = AnimationParams.StartPosition;
    }

    private void KeepIgnoredAxes(Vector3 present)
    {
        var (moved, constraints) = (Target!.WorldPosition, AnimationParams.Constraints);
        Target.WorldPosition = new(constraints.IgnoreX ? present.X : moved.X, constraints.IgnoreY ? present.Y : moved.Y, moved.Z);
    }
}
