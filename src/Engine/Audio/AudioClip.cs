namespace Kestrova.Engine;

/// <summary>A sound: one channel of samples at <see cref="SampleRate"/>, computed when it is first played.</summary>
public sealed class AudioClip
{
    public const int SampleRate = 44100;

    private readonly Lazy<float[]> _samples;
    private int _isPreparing;

    public AudioClip(string name, float[] samples)
        : this(name, samples.Length / (float)SampleRate, () => samples) => _ = _samples.Value;

    /// <summary>A sound of that length in seconds, whose samples are computed on another thread when it is first played.</summary>
    public AudioClip(string name, float length, Func<float[]> compute) => (Name, Length, _samples) = (name, length, new(compute));

    public string Name { get; }

    public float Length { get; }

    public ReadOnlyMemory<float> Samples => _samples.Value;

    internal bool IsReady => _samples.IsValueCreated;

    /// <summary>Begins to compute the samples, so that neither the game nor the sound device has to wait for them.</summary>
    internal void Prepare()
    {
        if (!IsReady && Interlocked.Exchange(ref _isPreparing, 1) == 0)
            Task.Run(() => _samples.Value).Forget();
    }
}
