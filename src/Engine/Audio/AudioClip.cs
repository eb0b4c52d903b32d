namespace Kestrova.Engine;

/// <summary>A sound: one channel of samples at <see cref="SampleRate"/>, computed when it is first played.</summary>
public sealed class AudioClip
{
    public const int SampleRate = 44100;
    public const float Loudest = short.MaxValue;

    private readonly Lazy<short[]> _samples;
    private int _isPreparing;

    public AudioClip(string name, float[] samples)
        : this(name, samples.Length / (float)SampleRate, () => samples) => _ = _samples.Value;

    /// <summary>A sound of that length in seconds, whose samples are computed on another thread when it is first played.</summary>
    public AudioClip(string name, float length, Func<float[]> compute) => (Name, Length, _samples) = (name, length, new(() => Pack(compute())));

    public string Name { get; }

    public float Length { get; }

    /// <summary>From -<see cref="Loudest"/> to <see cref="Loudest"/>: a minute of music takes half the memory that it would as fractions.</summary>
    public ReadOnlyMemory<short> Samples => _samples.Value;

    internal bool IsReady => _samples.IsValueCreated;

    /// <summary>Begins to compute the samples, so that neither the game nor the sound device has to wait for them.</summary>
    internal void Prepare()
    {
        if (!IsReady && Interlocked.Exchange(ref _isPreparing, 1) == 0)
            Task.Run(Compute).Forget();
    }

    private void Compute()
    {
        _ = _samples.Value;

        // Composing a minute of music leaves more garbage than the rest of the game, which seldom makes enough for a collection.
        if (Length > 30)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
    }

    private static short[] Pack(float[] samples) =>
        Array.ConvertAll(samples, static sample => (short)MathF.Round(Math.Clamp(sample, -1, 1) * Loudest));
}
