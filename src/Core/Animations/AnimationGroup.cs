using System.Collections;

namespace Kestrova.Core.Animations;

/// <summary>Plays animations side by side, and ends when the last of them has ended.</summary>
public sealed class AnimationGroup : CompositeAnimation
{
    protected override IEnumerator Cycle()
    {
        foreach (var animation in Animations.ToArray())
            animation.Play();

        do
        {
            yield return null;
        }
        while (IsChildAnimationPlaying);
    }
}
