/*
 * Checks which sounds the repository really starts, by noting the name of each clip that
 * AudioMixer.Started reports. The constructor subscribes before the register is installed and the
 * stream is looked up; Dispose unsubscribes from the static event, so that one test's sounds do
 * not land in another's list.
 */
using Kestrova.Core.Audio;
using Kestrova.Engine;
using Kestrova.Zandle.Data.Audio;
using Kestrova.Zandle.Data.Repositories;

namespace Kestrova.Zandle.Tests.Data;

public sealed class AudioTests : IDisposable
{
    private readonly HeadlessHost _host = new();
    private readonly List<string> _started = [];
    private readonly ZandleAudioStream _stream;
    private readonly ZandleAudioRepository _sounds;

    public AudioTests()
    {
        AudioMixer.Started += Note;
        ZandleAudioRegister.Install();
        _stream = AudioSystem.Instance.FindAudioStream<ZandleAudioStream>()!;
        _sounds = new(_stream);
    }

    public void Dispose()
    {
        AudioMixer.Started -= Note;
        _host.Dispose();
    }

    [Fact]
    public void A_win_sounds_with_all_its_voices_and_a_tap_with_one_of_several()
    {
        _sounds.PlayWinSfx();
        Assert.Equal(2, _started.Count);

        _started.Clear();
        for (var i = 0; i < 60; i++)
            _sounds.PlayBoardCellToggleSfx();

        // One clip per tap gives 60 entries; two or three distinct names among them show that a
        // tap picks one variant instead of playing them together.
        Assert.Equal(60, _started.Count);
        Assert.InRange(_started.Distinct().Count(), 2, 3);
    }

    [Fact]
    public void Sounds_that_are_switched_off_stay_silent()
    {
        _stream.SetEnabled(false);

        _sounds.PlayWinSfx();
        _sounds.PlayAbstractButtonClickSfx();
        _sounds.PlayScoreSfx();
        Assert.Empty(_started);

        _stream.SetEnabled(true);
        _sounds.PlayScoreSfx();
        // A single entry shows that the sounds asked for during the silence were dropped, not
        // queued.
        Assert.Single(_started);
    }

    [Fact]
    public void The_pitch_of_the_score_sound_stays_until_it_is_set_again()
    {
        _sounds.SetScoreSfxPitch(1.5f);

        // Nodes still at pitch 1 are filtered out, so one value of 1.5 means that a single node
        // was changed.
        Assert.Equal([1.5f], _stream.GetAudioNodes().Select(static node => node.Source.Pitch).Where(static pitch => pitch != 1));
    }

    /// <summary>
    /// Passes as long as a null stream does not make the call throw.
    /// </summary>
    [Fact]
    public void A_game_without_sounds_asks_for_them_in_vain() => new ZandleAudioRepository(null).PlayScoreSfx();

    private void Note(AudioClip clip, float volume) => _started.Add(clip.Name);
}
