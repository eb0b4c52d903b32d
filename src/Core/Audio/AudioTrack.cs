using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>A piece of music. Two tracks are the same when their clips are.</summary>
public sealed record AudioTrack(string Name, string Genre, string Artist, AudioClip Clip)
{
    public bool Equals(AudioTrack? other) => Clip == other?.Clip;

    public override int GetHashCode() => Clip.GetHashCode();
}

/// <summary>Pieces of music that are played in turn.</summary>
public sealed record AudioPlaylist(string Name, params IReadOnlyList<AudioTrack> Tracks);
