/*
 * Opens a mono stream of float samples, for which SDL calls Feed whenever it needs more; Feed has
 * the mixer fill a buffer and passes it on. The calls may come on SDL's own thread, beside the
 * game's.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Kestrova.Engine;

/// <summary>The system's sound output, fed by the mixer.</summary>
internal sealed unsafe class AudioDevice : IDisposable
{
    /// <summary>
    /// Null when no device could be opened; Dispose then has nothing to do.
    /// </summary>
    private readonly SDL_AudioStream* _stream;

    private AudioDevice(SDL_AudioStream* stream) => _stream = stream;

    /// <summary>Opens the default device. Without one the game stays silent, and says so once in the log.</summary>
    public static AudioDevice Open()
    {
        SDL_AudioStream* stream = null;
        if (SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = AudioClip.SampleRate };
            stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &Feed, 0);
        }

        // SDL opens the stream paused, so it must be resumed before Feed is called for playback.
        if (stream is null)
            EngineLog.Info($"There is no sound device; the game plays in silence ({SDL_GetError()}).");
        else
            SDL_ResumeAudioStreamDevice(stream);
        return new(stream);
    }

    public void Dispose()
    {
        if (_stream is not null)
            SDL_DestroyAudioStream(_stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Feed(nint state, SDL_AudioStream* stream, int needed, int total)
    {
        Span<float> buffer = stackalloc float[512];
        // SDL counts in bytes, the mixer in samples. A need of 1200 samples is met in pieces of
        // 512, 512 and 176.
        for (var left = needed / sizeof(float); left > 0; left -= buffer.Length)
        {
            var part = buffer[..Math.Min(left, buffer.Length)];
            AudioMixer.Mix(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(stream, (nint)samples, part.Length * sizeof(float));
        }
    }
}
