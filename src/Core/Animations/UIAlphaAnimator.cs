/*
 * Fades graphics to a shared end opacity, starting from their own opacity or an overridden one.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Fades graphics and leaves their red, green and blue alone.</summary>
public sealed class UIAlphaAnimator : ListAnimation<Graphic, float>
{
    public AlphaAnimationParams AnimationParams { get; set; } = new();

    protected override float GetStart(Graphic item) => AnimationParams.OverrideStartColorAlpha ? AnimationParams.StartAlpha : item.Color.A;

    /// <summary>
    /// Reads the present colour at each step, so a tint changed during the fade survives.
    /// </summary>
    protected override void Apply(Graphic item, float start, float progress) =>
        item.Color = item.Color.WithAlpha(float.Lerp(start, AnimationParams.EndAlpha, Math.Clamp(progress, 0, 1)));
}
