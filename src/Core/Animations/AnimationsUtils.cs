namespace Kestrova.Core.Animations;

/// <summary>Makes transitions out of animations. They start when they are run or waited for.</summary>
public static class AnimationsUtils
{
    /// <summary>Completes when the animation ends; at once when there is none.</summary>
    public static TransitionOperation CreateTransition(AbstractAnimation? animation) => new(operation => Play(animation, operation));

    /// <summary>Plays the animation of the wanted direction and stops the other one.</summary>
    public static TransitionOperation CreateTransition(AbstractAnimation? transitionIn, AbstractAnimation? transitionOut, bool isTransitionIn) =>
        new(operation =>
        {
            var (play, stop) = isTransitionIn ? (transitionIn, transitionOut) : (transitionOut, transitionIn);
            AnimationTransition(play, stop, operation);
        });

    public static void AnimationTransition(AbstractAnimation? animationToPlay, AbstractAnimation? animationToStop, TransitionOperation operation)
    {
        animationToStop?.StopIfPlaying();
        Play(animationToPlay, operation);
    }

    private static void Play(AbstractAnimation? animation, TransitionOperation operation)
    {
        if (animation is null)
        {
            operation.Complete();
            return;
        }

        animation.WithOnCompleteCallback(operation.Complete);
        animation.PlayIfNotStarted();

        // An animation without a valid target ends without a word, which must not hold up a screen.
        if (animation is TimedAnimation { IsPlaying: false } && !operation.IsCompleted)
        {
            animation.WithOnCompleteCallback(null);
            operation.Complete();
        }
    }
}
