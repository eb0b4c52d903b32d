/*
 * Fades canvas groups to one shared end opacity, each from the start value that the list base
 * captures when a play begins.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Fades canvas groups.</summary>
public sealed class CanvasAlphaAnimation : ListAnimation<CanvasGroup, float>
{
    public AlphaAnimationParams AnimationParams { get; set; } = new();

    protected override float GetStart(CanvasGroup item) => AnimationParams.OverrideStartColorAlpha ? AnimationParams.StartAlpha : item.Alpha;

    /// <summary>
    /// Clamped because a curve may pass 1: progress 1.2 gives EndAlpha, not more.
    /// </summary>
    protected override void Apply(CanvasGroup item, float start, float progress) =>
        item.Alpha = float.Lerp(start, AnimationParams.EndAlpha, Math.Clamp(progress, 0, 1));
}
