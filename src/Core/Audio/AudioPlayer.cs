using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>Plays the music: playlists, track after track, with soft beginnings and ends.</summary>
public sealed class AudioPlayer : Component
{
    private const float TrackFadeDuration = 0.15f;

    private AudioSource _source = null!;
    private AudioPlaylist? _activePlaylist;

    /// <summary>Begins once the active one has faded out.</summary>
    private AudioPlaylist? _nextPlaylist;

    /// <summary>Played when no other is chosen.</summary>
    public AudioPlaylist? DefaultPlaylist { get; set; }

    public IReadOnlyList<AudioPlaylist> CustomPlaylists { get; set; } = [];

    public float DefaultVolume { get; set; } = 0.5f;

    /// <summary>Seconds in which the music rises when it is started.</summary>
    public float CrescendoDuration { get; set; } = 0.15f;

    /// <summary>Seconds in which it falls silent.</summary>
    public float StopDuration { get; set; } = 0.4f;

    public bool PlayOnAwake { get; set; }

    /// <summary>Music is wanted now.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Music may begin by itself.</summary>
    public bool IsPlayingAllowed { get; set; }

    public AudioTrack? CurrentTrack { get; private set; }

    /// <summary>The active playlist's tracks, each with whether it takes part.</summary>
    public Dictionary<AudioTrack, bool>? Tracks { get; private set; }

    /// <summary>The running change of volume, or none.</summary>
    public Routine? VolumeWave { get; private set; }

    public IReadOnlyList<AudioTrack> ActiveTracks =>
        _activePlaylist is null || Tracks is null ? [] : [.. _activePlaylist.Tracks.Where(track => Tracks.GetValueOrDefault(track))];

    public void Play() => Play(CrescendoDuration);

    /// <summary>Starts the music, rising over that many seconds.</summary>
    public void Play(float volumeSpeed)
    {
        if ((_activePlaylist is null || Tracks is null) && DefaultPlaylist is not null)
            Activate(DefaultPlaylist);
        IsPlaying = ActiveTracks.Count > 0;
        IsPlayingAllowed = true;
        if (IsPlaying)
            InvalidateVolume(volumeSpeed, 0, DefaultVolume);
    }

    public void Resume()
    {
        if (IsPlayingAllowed)
            Play(CrescendoDuration);
    }

    public void PlayNext()
    {
        if (IsPlayingAllowed && _source.Enabled)
            PlayNextTrack();
    }

    /// <summary>Chooses the playlist of that name, or the default one; music that plays goes on with it after the present track.</summary>
    public void SetPlaylist(string? playlistName)
    {
        if (FindPlaylist(playlistName) is { } chosen && chosen.Name != _activePlaylist?.Name)
            SetPlaylist(chosen);
    }

    public void SetPlaylist(AudioPlaylist playlist)
    {
        Activate(playlist);
        var hasTracks = ActiveTracks.Count > 0;
        if ((IsPlaying || _source.IsPlaying) && !hasTracks)
            Stop(true);
        if (!IsPlaying && IsPlayingAllowed && hasTracks)
            Play();
    }

    /// <summary>Fades the music out and goes on with the playlist of that name, or the default one; the active playlist just plays on.</summary>
    public void PlayPlaylist(string? playlistName)
    {
        if (FindPlaylist(playlistName) is not { } chosen || chosen.Name == (_nextPlaylist ?? _activePlaylist)?.Name)
            return;

        if (chosen.Name == _activePlaylist?.Name)
        {
            // It was about to give way, and rises again.
            InvalidateVolume(CrescendoDuration, _source.Volume, DefaultVolume);
            return;
        }

        SmoothStop(false, () =>
        {
            SetPlaylist(chosen);
            Play();
        });
        _nextPlaylist = chosen;
    }

    /// <summary>Ends the music at once. Unless allowed, nothing but <see cref="Play()"/> starts it again.</summary>
    public void Stop(bool allowAutoPlay)
    {
        IsPlaying = false;
        IsPlayingAllowed &= allowAutoPlay;
        _source.Stop();
        CurrentTrack = null;
    }

    public void SmoothStop(bool allowAutoPlay, Action? completeCallback = null) =>
        InvalidateVolume(StopDuration, _source.Volume, 0, () =>
        {
            Stop(allowAutoPlay);
            completeCallback?.Invoke();
        });

    public void Mute(bool mute) => _source.Mute = mute;

    public void SetEnabled(bool enabled) => _source.Enabled = enabled;

    /// <summary>Changes the volume over <paramref name="speed"/> seconds, in place of any change that still runs.</summary>
    public void InvalidateVolume(float speed, float startVolume, float endVolume, Action? completeCallback = null)
    {
        VolumeWave?.Stop();
        _nextPlaylist = null;
        VolumeWave = StartContinuesAction(
            speed,
            0,
            progress => _source.Volume = startVolume + progress * (endVolume - startVolume),
            () =>
            {
                VolumeWave = null;
                completeCallback?.Invoke();
            });
    }

    /// <summary>Calls back every frame with the progress from 0 to 1.</summary>
    public Routine StartContinuesAction(float duration, float delay, Action<float> callback, Action? onComplete) =>
        StartRoutine(ContinuousSteps(duration, delay, callback, onComplete));

    protected override void OnCreated()
    {
        _source = Object.Get<AudioSource>() ?? Object.Add<AudioSource>();
        _source.Loop = false;
        if (Object.Parent is null)
            Object.KeepAcrossScenes();
    }

    protected override void OnEnabled()
    {
        StartRoutine(TrackSteps());
        if (!PlayOnAwake || DefaultPlaylist is null)
            return;
        SetPlaylist(DefaultPlaylist);
        Play();
    }

    private static IEnumerator ContinuousSteps(float duration, float delay, Action<float> callback, Action? onComplete)
    {
        if (delay > 0)
            yield return new WaitSeconds(delay);
        for (var (time, progress) = (0f, 0f); progress < 1;)
        {
            yield return null;
            time += Clock.DeltaTime;
            progress = duration > 0 ? Math.Clamp(time / duration, 0, 1) : 1;
            callback(progress);
        }

        onComplete?.Invoke();
    }

    /// <summary>Looks at the end of every frame whether the next track is due.</summary>
    private IEnumerator TrackSteps()
    {
        while (true)
        {
            yield return WaitEndOfFrame.Instance;
            if (IsPlaying && _source.Enabled && (!_source.IsPlaying || CurrentTrack is null))
                PlayNextTrack();
        }
    }

    private void PlayNextTrack()
    {
        if (!IsPlaying || NextTrack() is not { } next)
            return;
        if (VolumeWave is null)
            InvalidateVolume(TrackFadeDuration, 0, DefaultVolume);
        CurrentTrack = next;
        _source.Clip = next.Clip;
        _source.Play();
    }

    private AudioTrack? NextTrack()
    {
        var tracks = ActiveTracks;
        if (tracks.Count == 0)
            return null;
        var current = CurrentTrack is null ? -1 : tracks.ToList().IndexOf(CurrentTrack);
        return tracks[(current + 1) % tracks.Count];
    }

    private AudioPlaylist? FindPlaylist(string? name) => CustomPlaylists.FirstOrDefault(playlist => playlist.Name == name) ?? DefaultPlaylist;

    private void Activate(AudioPlaylist playlist)
    {
        _activePlaylist = playlist;
        Tracks = [];
        foreach (var track in playlist.Tracks)
            Tracks.Add(track, true);
    }
}
