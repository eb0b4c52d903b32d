/*
 * Gives the game one AudioSystem component, reached through Instance, which loads the
 * AudioRegister from resources and creates the music player and effect streams from its templates.
 * The first access builds all of this; later ones return the same component until it is destroyed,
 * and the next access then builds anew.
 */
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>Holds everything that sounds; it is built from the game's register when first used.</summary>
public sealed class AudioSystem : Component
{
    private static AudioSystem? s_instance;

    private readonly List<IAudioStream> _audioStreams = [];
    private AudioPlayer? _audioPlayer;

    public static AudioSystem Instance
    {
        get
        {
            // The static field can still refer to a destroyed component, so a null check alone
            // would not do.
            if (s_instance is { IsDestroyed: false } known)
                return known;

            var created = PersistentComponent.Get(ref s_instance, nameof(AudioSystem));
            created.Initialize();
            return created;
        }
    }

    public void Initialize()
    {
        _audioStreams.Clear();
        var register = Resources.Load<AudioRegister>(AudioRegister.AssetFileName)
            ?? throw new InvalidOperationException("AudioSystem.Initialize: seems like you dont have AudioRegister file in your resources folder");
        _audioPlayer = register.Player?.Create(Object);
        foreach (var template in register.Streams)
        {
            var made = template.Create(Object).Object;
            // The register accepts templates of any Component, so the stream is looked up on the
            // created object; one without an AudioStream still exists but is left out of the list.
            if (made.Get<AudioStream>() is { } stream)
                _audioStreams.Add(stream);
            else
                Log.Warning($"{made.Name} has no component AudioStream!");
        }
    }

    /// <summary>The music player; none when the register has none.</summary>
    public AudioPlayer? GetAudioPlayer() => _audioPlayer;

    public IReadOnlyList<IAudioStream> GetAudioStreams() => _audioStreams;

    /// <summary>The first stream of that kind, or none.</summary>
    public T? FindAudioStream<T>() where T : class => _audioStreams.OfType<T>().FirstOrDefault();
}
