/*
 * Drives the fill amount of images between two configured shares, which by default run from empty
 * to full.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>From which to which share images are filled.</summary>
public sealed record UIFillAnimationParams
{
    public float EndFill { get; init; } = 1;

    public float StartFill { get; init; }

    public bool OverrideFillDirection { get; init; }

    public bool FillClockwise { get; init; }
}

/// <summary>Fills or empties images, always from the configured start.</summary>
public sealed class UIImageFillAnimation : ListAnimation<Image, float>
{
    public UIFillAnimationParams AnimationParams { get; set; } = new();

    protected override float GetStart(Image item)
    {
        // Set here because starts are collected once per play, before the first update draws on
        // them.
        if (AnimationParams.OverrideFillDirection)
            item.FillClockwise = AnimationParams.FillClockwise;

        return AnimationParams.StartFill;
    }

    /// <summary>
    /// Progress is not clamped: from 0 to 1, a curve value of 1.1 hands 1.1 to the image.
    /// </summary>
    protected override void Apply(Image item, float start, float progress) =>
        item.FillAmount = float.Lerp(start, AnimationParams.EndFill, progress);
}
