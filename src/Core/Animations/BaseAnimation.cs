using System.Collections;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>A timeline: hands the value of a curve to its kind, frame by frame.</summary>
public abstract class BaseAnimation : TimedAnimation
{
    public bool IsLoopAnimation
    {
        get => Loop;
        set => Loop = value;
    }

    /// <summary>How much faster than the game's time the curve is walked.</summary>
    public float AnimationSpeed { get; set; } = 1;

    /// <summary>The progress over time; 1 is the end state, and a curve may go past it.</summary>
    public Curve AnimationCurve { get; set; } = Curve.EaseInOut;

    /// <summary>Ends a loop after the present cycle when the object is hidden.</summary>
    public bool StopOnDisable { get; set; }

    protected static ViewCamera RenderCamera => UICamera.Instance?.RenderCamera ?? ViewCamera.Main;

    /// <summary>Whether the kind has what it needs, such as a target.</summary>
    protected abstract bool IsAnimationSettingsValid();

    /// <summary>Called once for each play, before the first cycle.</summary>
    protected virtual void OnAnimationInit()
    {
    }

    protected virtual void OnAnimationUpdate(float progress)
    {
    }

    protected sealed override bool BeginRun()
    {
        if (!IsAnimationSettingsValid())
            return false;

        OnAnimationInit();
        return true;
    }

    protected sealed override bool BeginCycle()
    {
        if (!IsAnimationSettingsValid())
            return false;

        OnAnimationUpdate(0);
        return true;
    }

    protected sealed override IEnumerator Cycle()
    {
        // What just appeared needs a layout before its first visible step.
        yield return WaitEndOfFrame.Instance;
        yield return WaitEndOfFrame.Instance;
        for (var time = 0f; time <= AnimationCurve.Duration; time += Clock.DeltaTime * AnimationSpeed)
        {
            OnAnimationUpdate(AnimationCurve.Evaluate(time));
            yield return null;
        }

        OnAnimationUpdate(AnimationCurve.LastValue);
    }

    protected sealed override bool MayLoop() => !StopOnDisable || Object.IsActiveInHierarchy;
}

/// <summary>A timeline that changes a target.</summary>
public abstract class BaseAnimation<T> : BaseAnimation where T : class
{
    public T? Target { get; set; }

    protected override bool IsAnimationSettingsValid() => Target switch
    {
        null => false,
        Transform transform => !transform.Object.IsDestroyed,
        _ => true,
    };
}
