namespace Kestrova.Engine;

/// <summary>A sound: one channel of samples at <see cref="SampleRate"/>.</summary>
public sealed class AudioClip(string name, float[] samples)
{
    public const int SampleRate = 44100;

    public string Name => name;

    public ReadOnlyMemory<float> Samples => samples;

    public float Length => samples.Length / (float)SampleRate;

    /// <summary>Computes a sound from its value at each moment; it is clamped to -1..1.</summary>
    public static AudioClip Synthesize(string name, float seconds, Func<float, float> valueAt)
    {
        var samples = new float[(int)(seconds * SampleRate)];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = Math.Clamp(valueAt(i / (float)SampleRate), -1, 1);
        return new(name, samples);
    }
}
