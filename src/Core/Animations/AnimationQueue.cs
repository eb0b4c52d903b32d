using System.Collections;

namespace Kestrova.Core.Animations;

/// <summary>Plays animations one after another.</summary>
public sealed class AnimationQueue : CompositeAnimation
{
    protected override IEnumerator Cycle()
    {
        // A loop over nothing must still let the frame end.
        if (Animations.Count == 0)
            yield return null;

        foreach (var animation in Animations.ToArray())
            yield return animation.Begin();
    }
}
