using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>A sound under construction: notes laid over one another, then softened and brought to one loudness.</summary>
internal sealed class SoundSketch(float seconds)
{
    private const float Rate = AudioClip.SampleRate;
    private const float LongestEndFade = 2.5f;

    // Echo lengths of a small room, in samples without a common divisor.
    private static readonly int[] s_echoes = [1687, 1931, 2243, 2549];

    private readonly float[] _samples = new float[(int)(seconds * Rate)];

    /// <summary>Adds a note, given in half-tones (69 is the A of 440 Hz), at a moment.</summary>
    public SoundSketch Play(Instrument instrument, float note, float at = 0, float level = 1)
    {
        var frequency = 440 * MathF.Pow(2, (note - 69) / 12);
        foreach (var partial in instrument.Partials)
            Add(frequency * partial.Ratio, level * partial.Level, instrument.Attack, partial.Decay, (int)(at * Rate));
        return this;
    }

    /// <summary>Adds several notes, one every <paramref name="step"/> seconds.</summary>
    public SoundSketch Run(Instrument instrument, float at, float step, float level, params ReadOnlySpan<int> notes)
    {
        foreach (var note in notes)
        {
            Play(instrument, note, at, level);
            at += step;
        }

        return this;
    }

    /// <summary>Repeats a note at growing distances, ever more softly, as a wheel does that comes to rest.</summary>
    public SoundSketch SlowDown(Instrument instrument, float note, float firstStep, float lastStep)
    {
        for (float at = 0, step = firstStep; step < lastStep && at < seconds; at += step, step *= 1.06f)
            Play(instrument, note, at, 1 - 0.6f * at / seconds);
        return this;
    }

    /// <summary>Lets the sound ring on in a small room.</summary>
    public SoundSketch InRoom(float share)
    {
        var echoes = Array.ConvertAll(s_echoes, static length => new float[length]);
        Span<float> damped = stackalloc float[echoes.Length];
        for (var i = 0; i < _samples.Length; i++)
        {
            var dry = _samples[i];
            for (var wall = 0; wall < echoes.Length; wall++)
            {
                ref var echo = ref echoes[wall][i % s_echoes[wall]];
                damped[wall] += (echo - damped[wall]) * 0.35f;
                _samples[i] += echo * share / echoes.Length;
                echo = dry + damped[wall] * 0.8f;
            }
        }

        return this;
    }

    /// <summary>The finished samples: nothing harsh above, a soft end, the loudest moment at <paramref name="peak"/>.</summary>
    public float[] Finish(float peak, float softness = 0.5f)
    {
        var (soft, loudest) = (0f, 0f);
        var endFade = Math.Min(seconds * 0.35f, LongestEndFade) * Rate;
        for (var i = 0; i < _samples.Length; i++)
        {
            soft += (_samples[i] - soft) * softness;
            _samples[i] = soft * Math.Min(1, (_samples.Length - i) / endFade);
            loudest = Math.Max(loudest, Math.Abs(_samples[i]));
        }

        var gain = loudest > 0 ? peak / loudest : 0;
        for (var i = 0; i < _samples.Length; i++)
            _samples[i] *= gain;
        return _samples;
    }

    private void Add(float frequency, float level, float attack, float decay, int start)
    {
        // A sine by rotation: two multiplications a sample in place of a call.
        var (sinStep, cosStep) = Math.SinCos(frequency / Rate * Math.Tau);
        var (sin, cos) = (0.0, 1.0);
        var fall = Math.Exp(-1 / (decay * Rate));
        var rise = 1 - Math.Exp(-3 / (attack * Rate));
        var (volume, opening) = ((double)level, 0.0);
        var end = Math.Min(_samples.Length, start + (int)((attack + decay * 7) * Rate));
        for (var i = start; i < end; i++)
        {
            _samples[i] += (float)(sin * volume * opening);
            opening += (1 - opening) * rise;
            volume *= fall;
            (sin, cos) = (sin * cosStep + cos * sinStep, cos * cosStep - sin * sinStep);
        }
    }
}
