/*
 * Holds child animations for derived classes to play in their cycle, and stops them whenever its
 * own run is halted.
 */
namespace Kestrova.Core.Animations;

/// <summary>An animation made of others.</summary>
public abstract class CompositeAnimation : TimedAnimation
{
    public List<AbstractAnimation> Animations { get; set; } = [];

    public int ActiveAnimationsCount => Animations.Count(static animation => animation.IsPlaying);

    /// <summary>
    /// A destroyed child counts as ended, so waiting on it cannot hang.
    /// </summary>
    public bool IsChildAnimationPlaying => Animations.Exists(static animation => animation is { IsPlaying: true, IsDestroyed: false });

    protected sealed override void StopChildren()
    {
        // Stopping a child can call back into code that changes the list, hence the copy.
        foreach (var animation in Animations.ToArray())
            animation.Stop();
    }
}
