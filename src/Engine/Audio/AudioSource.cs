/*
 * Plays through AudioMixer one sound that stays under control and any number of short ones. The
 * voice that Play returns is kept, so volume, pitch and mute still reach it while it sounds.
 * Voices of PlayOneShot are not kept: they run out with the values they began with, and Stop does
 * not end them.
 */
namespace Kestrova.Engine;

/// <summary>Plays sounds for its object: one of its own that can be stopped and changed, and any number of short ones.</summary>
public sealed class AudioSource : Component
{
    private AudioMixer.Voice? _voice;

    public AudioClip? Clip { get; set; }

    public float Volume
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            ApplyVolume();
        }
    } = 1;

    public float Pitch
    {
        get;
        set
        {
            field = value;
            if (_voice is not null)
                _voice.Pitch = value;
        }
    } = 1;

    public bool Mute
    {
        get;
        set
        {
            field = value;
            ApplyVolume();
        }
    }

    public bool Loop { get; set; }

    public bool IsPlaying => _voice is { IsDone: false };

    public void Play()
    {
        // Without this, the earlier voice would play on with nothing left that refers to it here.
        Stop();
        // A muted source still begins its voice, at volume 0, so that unmuting lets it be heard
        // midway.
        if (Clip is not null)
            _voice = AudioMixer.Play(Clip, Mute ? 0 : Volume, Pitch, Loop);
    }

    public void Stop()
    {
        if (_voice is not null)
            AudioMixer.Stop(_voice);
        _voice = null;
    }

    public void PlayOneShot(AudioClip clip, float volume = 1)
    {
        if (!Mute)
            AudioMixer.Play(clip, volume * Volume, Pitch, loop: false);
    }

    protected override void OnDisabled() => Stop();

    protected override void OnDestroyed() => Stop();

    private void ApplyVolume()
    {
        if (_voice is not null)
            _voice.Volume = Mute ? 0 : Volume;
    }
}
