using Kestrova.Engine;

namespace Kestrova.Core.Audio;

/// <summary>What a game is heard through: its music player, and its streams of sound effects.</summary>
public sealed record AudioRegister(Template<AudioPlayer>? Player, params IReadOnlyList<Template<Component>> Streams)
{
    public const string AssetFileName = "AudioRegister";
}
