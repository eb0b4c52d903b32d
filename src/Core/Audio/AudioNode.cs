using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>One sound effect, with its delay, its length and the course of its volume.</summary>
public sealed class AudioNode : Component
{
    private Routine? _dynamicVolumeCoroutine;
    private Routine? _controllDurationCoroutine;

    /// <summary>What the effect sounds through; unless another is given, the source beside this component.</summary>
    public AudioSource Source
    {
        get => field ??= Object.Get<AudioSource>() ?? Object.Add<AudioSource>();
        set;
    }

    /// <summary>The loudness at the peak of the volume curve.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>Seconds of game time before each play.</summary>
    public float Delay { get; set; }

    /// <summary>When above zero, the seconds after which a play is cut; a shorter clip is repeated until then.</summary>
    public float ClipDuration { get; set; }

    /// <summary>The course of the volume during a play, over seconds; none leaves it alone.</summary>
    public Curve? DynamicVolume { get; set; }

    private bool CanPlay => Source is { Clip: not null, Enabled: true };

    public void Play()
    {
        if (CanPlay)
            StartRoutine(PlaySteps());
    }

    /// <summary>Plays over whatever this effect still sounds, without volume curve and cut.</summary>
    public void PlayOneShot()
    {
        if (CanPlay)
            StartRoutine(OneShotSteps());
    }

    public void Stop() => Source.Stop();

    public void SetEnabled(bool nodeEnabled) => Source.Enabled = nodeEnabled;

    public void SetMuted(bool mute) => Source.Mute = mute;

    public void SetPitch(float pitch) => Source.Pitch = pitch;

    private IEnumerator PlaySteps()
    {
        if (Delay > 0)
            yield return new WaitSeconds(Delay);
        _dynamicVolumeCoroutine?.Stop();
        _dynamicVolumeCoroutine = DynamicVolume is { } curve ? StartRoutine(VolumeSteps(curve)) : null;
        if (ClipDuration > 0)
        {
            _controllDurationCoroutine?.Stop();
            _controllDurationCoroutine = StartRoutine(CutSteps());
            if (ClipDuration > Source.Clip!.Length)
                Source.Loop = true;
        }

        Source.Play();
    }

    private IEnumerator OneShotSteps()
    {
        if (Delay > 0)
            yield return new WaitSeconds(Delay);
        if (CanPlay)
            Source.PlayOneShot(Source.Clip!);
    }

    private IEnumerator CutSteps()
    {
        yield return new WaitSeconds(ClipDuration);
        Source.Stop();
    }

    private IEnumerator VolumeSteps(Curve curve)
    {
        var duration = curve.Keys.Count > 0 ? curve.Keys[^1].Time : 0;
        for (var time = 0f; time < duration; time += Clock.DeltaTime)
        {
            Source.Volume = curve.Evaluate(time) * Volume;
            yield return null;
        }
    }
}
