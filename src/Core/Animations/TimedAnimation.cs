using System.Collections;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>An animation that runs in cycles: a delay, the cycle itself, another delay, and word of the end.</summary>
public abstract class TimedAnimation : AbstractAnimation
{
    private Routine? _animationJob;
    private Action? _instigatorCallback;
    private int _run;

    /// <summary>Raised when a cycle starts, after its start delay.</summary>
    public event Action? AnimationStarted;

    /// <summary>Raised at the end of each cycle, and when the animation is stopped.</summary>
    public event Action? AnimationEnded;

    /// <summary>Plays each time the component becomes enabled.</summary>
    public bool PlayOnAwake { get; set; }

    public bool Loop { get; set; }

    /// <summary>Seconds before each cycle.</summary>
    public float StartDelay { get; set; }

    /// <summary>Seconds after each cycle.</summary>
    public float EndDelay { get; set; }

    /// <summary>Starts over when it is playing, without a word of the interrupted run's end.</summary>
    public override void Play()
    {
        if (IsPlaying)
            Halt();

        var run = ++_run;
        var job = StartAnimationCoroutine(Run(run));
        if (run == _run)
            _animationJob = job;
    }

    public override void Play(Action? callback)
    {
        WithOnCompleteCallback(callback);
        Play();
    }

    public override Routine? Begin()
    {
        Play();
        return _animationJob;
    }

    public override void WithOnCompleteCallback(Action? callback) => _instigatorCallback = callback;

    public override void Stop()
    {
        if (IsPlaying)
        {
            Halt();
            NotifyAnimationEnd();
        }
    }

    /// <summary>Prepares a run; false when it cannot be played.</summary>
    protected virtual bool BeginRun() => true;

    /// <summary>Prepares a cycle, before its start delay; false ends the run.</summary>
    protected virtual bool BeginCycle() => true;

    /// <summary>The cycle's own steps.</summary>
    protected abstract IEnumerator Cycle();

    protected virtual bool MayLoop() => true;

    protected virtual void StopChildren()
    {
    }

    protected virtual void OnAnimationEnd()
    {
    }

    protected override void OnEnabled()
    {
        if (PlayOnAwake)
            Play();
    }

    private bool MustRepeat => Loop && MayLoop();

    private IEnumerator Run(int run)
    {
        var steps = GuardedRoutine.Run(Cycles(run));
        while (steps.MoveNext())
            yield return steps.Current;

        // Only a fault leaves the run open. Whoever waits for the animation must still go on.
        if (run == _run)
        {
            Halt();
            NotifyAnimationEnd();
        }
    }

    private IEnumerator Cycles(int run)
    {
        if (!BeginRun())
        {
            Finish();
            yield break;
        }

        IsPlaying = true;
        do
        {
            if (!BeginCycle())
                break;

            if (StartDelay > 0)
                yield return new WaitSeconds(StartDelay);

            AnimationStarted?.Invoke();
            for (var cycle = Cycle(); run == _run && cycle.MoveNext();)
                yield return cycle.Current;

            if (EndDelay > 0)
                yield return new WaitSeconds(EndDelay);

            if (run != _run)
                yield break;

            // A last cycle is over before anyone hears of it, so that a listener may play the animation again.
            if (!MustRepeat)
                Finish();

            NotifyAnimationEnd();
            if (run != _run)
                yield break;
        }
        while (MustRepeat);
        Finish();
    }

    private void Halt()
    {
        StopAnimationCoroutine(_animationJob);
        Finish();
        StopChildren();
    }

    private void Finish()
    {
        _run++;
        _animationJob = null;
        IsPlaying = false;
    }

    private void NotifyAnimationEnd()
    {
        try
        {
            OnAnimationEnd();
            AnimationEnded?.Invoke();
        }
        finally
        {
            CompleteInstigator();
        }
    }

    private void CompleteInstigator()
    {
        // Taken before the call, since the callback may play the animation again with a callback of its own.
        var callback = _instigatorCallback;
        _instigatorCallback = null;
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }
}
