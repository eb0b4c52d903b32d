/*
 * Moves a transform from a start to an end position as the curve progresses. The parameters choose
 * between world and local space, and the Position property reads and writes in the chosen one, so
 * the captured start and the later updates share a space while that choice stays the same.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a move ends and, when overridden, begins. With a reference, the position is an offset from it in the world.</summary>
public sealed record TweenAnimationParams
{
    public VectorConstraints Constraints { get; init; } = new();

    public Vector3 EndPosition { get; init; }

    public Transform? EndPositionTransform { get; init; }

    public bool OverrideStartPosition { get; init; }

    public Vector3 StartPosition { get; init; }

    public Transform? StartPositionTransform { get; init; }

    /// <summary>
    /// Computed at each read, which is how a moving reference is followed. A reference at (10, 0,
    /// 0) with an EndPosition of (0, 5, 0) gives (10, 5, 0).
    /// </summary>
    public Vector3 ActiveEndPosition => (EndPositionTransform?.WorldPosition ?? Vector3.Zero) + EndPosition;

    public Vector3 ActiveStartPosition => (StartPositionTransform?.WorldPosition ?? Vector3.Zero) + StartPosition;

    /// <summary>
    /// One reference in use puts both ends in world space, so a plain position at the other end is
    /// then a world position too. A start reference counts only when the start is overridden.
    /// </summary>
    public bool MustUseGlobalPosition =>
        Constraints.IgnoreLocalSpace || (OverrideStartPosition && StartPositionTransform is not null) || EndPositionTransform is not null;
}

/// <summary>Moves its target, and follows an end reference that moves itself.</summary>
public sealed class TweenAnimation : BaseAnimation<Transform>
{
    private Vector3 _startPosition;

    public TweenAnimationParams AnimationParams { get; set; } = new();

    protected override void OnAnimationInit() => _startPosition = Position;

    protected override void OnAnimationUpdate(float progress)
    {
        // An ignored axis is written back as just read, so movement it gets from elsewhere is
        // kept.
        var (present, end, constraints) = (Position, AnimationParams.ActiveEndPosition, AnimationParams.Constraints);
        var start = AnimationParams.OverrideStartPosition ? AnimationParams.ActiveStartPosition : _startPosition;
        var position = Vector3.Lerp(start, end, progress);
        Position = new(
            constraints.IgnoreX ? present.X : position.X,
            constraints.IgnoreY ? present.Y : position.Y,
            constraints.IgnoreZ ? present.Z : position.Z);
    }

    private Vector3 Position
    {
        get => AnimationParams.MustUseGlobalPosition ? Target!.WorldPosition : Target!.LocalPosition;
        set
        {
            if (AnimationParams.MustUseGlobalPosition)
                Target!.WorldPosition = value;
            else
                Target!.LocalPosition = value;
        }
    }
}
