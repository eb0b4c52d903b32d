/*
 * Builds pieces of music from chord tables, a lead instrument and a random seed. Compose works out
 * the length and hands AudioClip a function that renders the samples: PlayBar lays down each bar's
 * accompaniment, a random walk over s_scale adds the melody, and the sketch then gets its echo and
 * final loudness.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>Quiet music that is composed when it is first played: slow chords, and above them a few notes that leave room to think.</summary>
public static class Music
{
    private const float BarSeconds = 6;
    /// <summary>
    /// Lets the last notes ring out; the 2.5 second end fade of these pieces falls wholly within
    /// it.
    /// </summary>
    private const float TailSeconds = 4;

    /// <summary>Notes that go with every chord below.</summary>
    private static readonly int[] s_scale = [67, 69, 72, 74, 76, 79, 81];

    /// <summary>
    /// The chord tables must stand above the tracks: static initialisers run in textual order, and
    /// Compose reads chords.Length at once. Each chord needs four notes, the bass first.
    /// </summary>
    private static readonly int[][] s_morning = [[41, 57, 60, 64], [45, 55, 60, 64], [43, 57, 59, 62], [48, 55, 59, 64]];
    private static readonly int[][] s_evening = [[45, 57, 60, 67], [41, 57, 60, 64], [48, 55, 60, 64], [43, 55, 59, 62]];

    public static AudioTrack Morning { get; } = Compose("Morning", s_morning, Instrument.FeltPiano, seed: 7);

    public static AudioTrack Evening { get; } = Compose("Evening", s_evening, Instrument.FeltPiano, seed: 21);

    public static AudioTrack Snowfall { get; } = Compose("Snowfall", s_morning, Instrument.Bells, seed: 24, raisedBy: 12);

    private static AudioTrack Compose(string name, int[][] chords, Instrument lead, int seed, int raisedBy = 0)
    {
        // Four chords played three times make 12 bars, hence 12 * 6 + 4 = 76 seconds.
        var bars = chords.Length * 3;
        var seconds = bars * BarSeconds + TailSeconds;
        return new(name, "Calm", "Kestrova", new AudioClip(name, seconds, () =>
        {
            // A fixed seed: everybody hears the same piece.
            Random random = new(seed);
            SoundSketch sketch = new(seconds);
            for (var bar = 0; bar < bars; bar++)
                PlayBar(sketch, chords[bar % chords.Length], bar * BarSeconds);
            var melody = s_scale.Length / 2;
            // Four beats a bar: of 48 beats, the melody may use 2 to 46, leaving the opening half
            // bar and the last beat free.
            for (var beat = 2; beat < bars * 4 - 1; beat++)
            {
                // Leaves out about 42 beats in 100. The order of the draws is part of the piece:
                // an added or moved call to random changes all that follows.
                if (random.NextDouble() < 0.42)
                    continue;
                // Next excludes its upper bound, so the melody moves at most two scale steps
                // either way, and the clamp keeps the index valid.
                melody = Math.Clamp(melody + random.Next(-2, 3), 0, s_scale.Length - 1);
                var late = (float)random.NextDouble() * 0.03f;
                sketch.Play(lead, s_scale[melody] + raisedBy, beat * BarSeconds / 4 + late, 0.3f + 0.15f * (float)random.NextDouble());
            }

            return sketch.InRoom(0.7f).Finish(0.4f, softness: 0.3f);
        }));
    }

    private static void PlayBar(SoundSketch sketch, int[] chord, float at)
    {
        sketch.Play(Instrument.FeltPiano, chord[0], at, 0.55f);
        foreach (var note in chord.AsSpan(1))
            sketch.Play(Instrument.Strings, note, at, 0.16f);
        // For the chord 41, 57, 60, 64, the notes 57, 60 and 64 follow at 1.5, 3 and 4.5 seconds
        // into the bar.
        sketch.Run(Instrument.FeltPiano, at + BarSeconds / 4, BarSeconds / 4, 0.16f, chord[1], chord[2], chord[3]);
    }
}
