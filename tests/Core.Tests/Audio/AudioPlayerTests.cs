/*
 * Drives the music player and the effect node through a headless host and compares the clips that
 * started, in order, with what is expected. The constructor subscribes to AudioMixer.Started,
 * registers an asset that builds a player with a default and a "Winter" playlist, and then gets
 * that player from AudioSystem. Note collects clip names in _started, and Dispose unsubscribes
 * before it disposes the host. The clips last one second, which the run times below build on.
 */
using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Audio;

public sealed class AudioPlayerTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    private readonly List<string> _started = [];
    private readonly AudioPlayer _player;

    public AudioPlayerTests()
    {
        AudioMixer.Started += Note;
        // Registered before AudioSystem is asked for its player, so that the player comes from
        // this factory with its two playlists.
        Resources.Register(AudioRegister.AssetFileName, () => new AudioRegister(new(static parent => new SceneObject("Music", parent).Add<AudioPlayer>(static player =>
        {
            player.DefaultPlaylist = new("Default", Track("A"), Track("B"));
            player.CustomPlaylists = [new("Winter", Track("Snow"))];
        }))));
        _player = AudioSystem.Instance.GetAudioPlayer()!;
    }

    public void Dispose()
    {
        AudioMixer.Started -= Note;
        _host.Dispose();
    }

    [Fact]
    public void A_playlist_goes_round()
    {
        _player.Play();
        // With tracks of one second the starts fall at about 0, 1, 2 and 3 s, so 3.5 s holds four
        // of them.
        _host.Run(3.5f);

        Assert.Equal(["A", "B", "A", "B"], _started);
    }

    [Fact]
    public void Another_playlist_begins_after_the_present_one_has_faded()
    {
        _player.Play();
        _host.Run(0.5f);

        // Asking for the playlist that is already playing neither restarts it nor starts a fade,
        // which is why A appears only once in _started.
        _player.PlayPlaylist("Default");
        _player.PlayPlaylist("Winter");
        _host.Run(0.3f);
        Assert.Equal("A", _player.CurrentTrack!.Name);

        _host.Run(0.2f);
        Assert.Equal(["A", "Snow"], _started);

        // An unknown name leads back to the default playlist and its first track.
        _player.PlayPlaylist("No such list");
        _host.Run(0.5f);
        Assert.Equal("A", _player.CurrentTrack.Name);
    }

    [Fact]
    public void Whoever_wants_the_fading_playlist_back_keeps_it()
    {
        _player.Play();
        _host.Run(0.2f);

        _player.PlayPlaylist("Winter");
        _host.Run(0.3f);
        // Called 0.3 s into the fade, before Winter has taken over. A goes on without a new start
        // and its volume climbs back to the default; only 0.8 s have passed, so A has not yet
        // reached its own end.
        _player.PlayPlaylist("Default");
        _host.Run(0.3f);
        Assert.Equal(["A"], _started);
        Assert.Equal(_player.DefaultVolume, _player.Object.Get<AudioSource>()!.Volume);

        _player.PlayPlaylist("Winter");
        _host.Run(0.5f);
        Assert.Equal("Snow", _player.CurrentTrack!.Name);
    }

    [Fact]
    public void Music_that_was_stopped_for_good_waits_for_play()
    {
        _player.Play();
        _host.Run(0.1f);
        _player.Stop(false);

        // After Stop(false) neither Resume nor a newly chosen playlist makes a sound. SetPlaylist
        // only selects Winter, and the later Play starts it.
        _player.Resume();
        _player.SetPlaylist("Winter");
        _host.Run(0.1f);
        Assert.Equal(["A"], _started);

        _player.Play();
        _host.Run(0.1f);
        Assert.Equal(["A", "Snow"], _started);
    }

    [Fact]
    public void Music_that_is_switched_off_and_on_again_goes_on_with_the_next_track()
    {
        _player.Play();
        _host.Run(0.1f);
        _player.SetEnabled(false);
        _host.Run(3);
        _player.SetEnabled(true);
        _host.Run(0.1f);

        Assert.Equal(["A", "B"], _started);
    }

    [Fact]
    public void An_effect_waits_its_delay_and_is_cut_to_its_length()
    {
        var node = new SceneObject("Effect").Add<AudioNode>();
        node.Source.Clip = Track("Ring").Clip;
        (node.Delay, node.ClipDuration) = (0.5f, 3);

        // The delay of 0.5 s plus the 3 s duration puts the end at 3.5 s: silent at 0.4 s, playing
        // at 2.9 s, although the clip itself lasts one second, and silent at 3.9 s.
        node.Play();
        _host.Run(0.4f);
        Assert.False(node.Source.IsPlaying);
        _host.Run(2.5f);
        Assert.True(node.Source.IsPlaying);
        _host.Run(1);
        Assert.False(node.Source.IsPlaying);

        // A disabled node ignores PlayOneShot, so "Ring" is listed just for the first Play.
        node.SetEnabled(false);
        node.PlayOneShot();
        Assert.Equal(["Ring"], _started);
    }

    [Fact]
    public void Every_sound_is_soft_and_short_and_ends_in_silence() => Assert.All(Sounds.All, static sound =>
    {
        // Dividing by Loudest turns the samples into fractions of full scale, which the peak
        // limits are stated in. First and last samples close to zero keep a sound from clicking as
        // it starts or stops.
        var samples = Array.ConvertAll(sound.Samples.ToArray(), static sample => sample / AudioClip.Loudest);
        Assert.InRange(samples.Max(Math.Abs), 0.1f, 0.5f);
        Assert.InRange(sound.Length, 0.1f, 3.5f);
        Assert.InRange(Math.Abs(samples[0]), 0, 0.01f);
        Assert.InRange(Math.Abs(samples[^1]), 0, 0.01f);
    });

    private static AudioTrack Track(string name) => new(name, "", "", new(name, new float[AudioClip.SampleRate]));

    private void Note(AudioClip clip, float volume) => _started.Add(clip.Name);
}
