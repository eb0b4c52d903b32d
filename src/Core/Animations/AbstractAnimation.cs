using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>The base of everything that can be played on a scene object.</summary>
public abstract class AbstractAnimation : Component
{
    private AnimationsHandler? _couroutinesHandler;

    public bool IsPlaying { get; protected set; }

    public abstract void Play();

    /// <summary>Plays, and calls back once at the end. A callback that still waits is replaced.</summary>
    public abstract void Play(Action? callback);

    public abstract void Stop();

    /// <summary>Plays, and returns the run for another routine to wait on; none when it has ended already.</summary>
    public abstract Routine? Begin();

    /// <summary>Sets what to call once at the next end, without playing.</summary>
    public abstract void WithOnCompleteCallback(Action? callback);

    public void Restart()
    {
        StopIfPlaying();
        Play();
    }

    public void PlayIfNotStarted()
    {
        if (!IsPlaying)
            Play();
    }

    public void PlayIfNotStarted(Action? callback)
    {
        if (!IsPlaying)
            Play(callback);
    }

    public void StopIfPlaying()
    {
        if (IsPlaying)
            Stop();
    }

    public void SetPlaying(bool playing)
    {
        if (playing)
            PlayIfNotStarted();
        else
            StopIfPlaying();
    }

    protected Routine StartAnimationCoroutine(IEnumerator routine)
    {
        if (_couroutinesHandler is null or { IsDestroyed: true })
            _couroutinesHandler = AnimationsHandler.Instance;

        return _couroutinesHandler.StartAnimationCoroutine(this, routine);
    }

    protected void StopAnimationCoroutine(Routine? routine) => _couroutinesHandler?.StopAnimationCoroutine(routine);

    protected override void OnDestroyed() => StopIfPlaying();
}
