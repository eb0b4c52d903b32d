using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a change of size ends and, when overridden, begins.</summary>
public sealed record UITSizeAnimationParams
{
    public Vector2 EndSize { get; init; }

    public bool OverrideStartSize { get; init; }

    public Vector2 StartSize { get; init; }
}

/// <summary>Changes how much larger its target's rectangle is than what its anchors span.</summary>
public sealed class UISizeAnimation : BaseAnimation<Transform>
{
    private Vector2 _startSize;

    public UITSizeAnimationParams AnimationParams { get; set; } = new();

    protected override void OnAnimationInit() => _startSize = AnimationParams.OverrideStartSize ? AnimationParams.StartSize : Target!.SizeDelta;

    protected override void OnAnimationUpdate(float progress) =>
        Target!.SizeDelta = Vector2.Lerp(_startSize, AnimationParams.EndSize, progress);
}
