namespace Kestrova.Engine;

/// <summary>Adds up every playing sound. The host's sound device reads from it; without one, time alone moves the sounds on.</summary>
public static class AudioMixer
{
    private static readonly Lock s_gate = new();
    private static readonly List<Voice> s_voices = [];

    /// <summary>Raised when a sound begins, whether or not it can be heard.</summary>
    public static event Action<AudioClip, float>? Started;

    /// <summary>Raised with the first sound, so that a device is opened only when it is needed.</summary>
    internal static Action? DeviceNeeded { get; set; }

    internal static Voice Play(AudioClip clip, float volume, float pitch, bool loop)
    {
        clip.Prepare();
        var voice = new Voice(clip) { Volume = volume, Pitch = pitch, Loop = loop };
        lock (s_gate)
            s_voices.Add(voice);
        DeviceNeeded?.Invoke();
        Started?.Invoke(clip, volume);
        return voice;
    }

    internal static void Stop(Voice voice)
    {
        lock (s_gate)
        {
            voice.IsDone = true;
            s_voices.Remove(voice);
        }
    }

    /// <summary>Fills the buffer with the next samples of one channel.</summary>
    internal static void Mix(Span<float> buffer)
    {
        buffer.Clear();
        lock (s_gate)
        {
            if (s_voices.Count == 0)
                return;

            for (var i = s_voices.Count - 1; i >= 0; i--)
            {
                s_voices[i].AddTo(buffer);
                if (s_voices[i].IsDone)
                    s_voices.RemoveAt(i);
            }
        }

        // Soft limit: many sounds at once get denser, never harsh.
        foreach (ref var sample in buffer)
            sample = MathF.Tanh(sample);
    }

    internal static void Reset()
    {
        lock (s_gate)
            s_voices.Clear();
        (DeviceNeeded, Started) = (null, null);
    }

    internal sealed class Voice(AudioClip clip)
    {
        private double _position;

        public float Volume { get; set; }
        public float Pitch { get; set; }
        public bool Loop { get; set; }
        public bool IsDone { get; set; }
        public void AddTo(Span<float> buffer)
        {
            if (IsDone || !clip.IsReady)
                return;
            var samples = clip.Samples.Span;
            var step = Math.Max(Pitch, 0.01f);
            var volume = Volume / AudioClip.Loudest;
            for (var i = 0; i < buffer.Length; i++)
            {
                if (_position >= samples.Length)
                {
                    if (!Loop || samples.Length == 0)
                    {
                        IsDone = true;
                        return;
                    }

                    _position %= samples.Length;
                }

                var at = (int)_position;
                var next = at + 1 < samples.Length ? samples[at + 1] : Loop ? samples[0] : 0;
                buffer[i] += (samples[at] + (next - samples[at]) * (float)(_position - at)) * volume;
                _position += step;
            }
        }
    }
}
