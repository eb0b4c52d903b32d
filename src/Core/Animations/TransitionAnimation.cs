using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Shows or hides a canvas: plays its enter animation when it is hidden, else its exit animation. It needs both.</summary>
public sealed class TransitionAnimation : AbstractAnimation
{
    public TransitionVariant TransitionVariant { get; set; }

    public AbstractAnimation EnterAnimation { get; set; } = null!;

    public AbstractAnimation ExitAnimation { get; set; } = null!;

    /// <summary>Its enabled flag tells whether the content shows.</summary>
    public Canvas Target { get; set; } = null!;

    public AbstractAnimation ActiveAnimation => TransitionVariant == TransitionVariant.Enter ? EnterAnimation : ExitAnimation;

    public override void Play()
    {
        TransitionVariant = Target.Enabled ? TransitionVariant.Exit : TransitionVariant.Enter;
        RunTransition();
    }

    public override void Play(Action? callback) => ActiveAnimation.Play(callback);

    public override void Stop()
    {
        EnterAnimation.StopIfPlaying();
        ExitAnimation.StopIfPlaying();
    }

    public override Routine? Begin() => ActiveAnimation.Begin();

    public override void WithOnCompleteCallback(Action? callback) => ActiveAnimation.WithOnCompleteCallback(callback);

    /// <summary>Shows or hides the content, unless it is so already.</summary>
    public void PlayTransition(bool enterTransition)
    {
        TransitionVariant = enterTransition ? TransitionVariant.Enter : TransitionVariant.Exit;
        if (enterTransition != Target.Enabled)
            RunTransition();
    }

    public void ShowTarget() => Target.Enabled = true;

    public void HideTarget() => Target.Enabled = false;

    private void RunTransition() =>
        AnimationsUtils.CreateTransition(EnterAnimation, ExitAnimation, TransitionVariant == TransitionVariant.Enter).Run();
}
