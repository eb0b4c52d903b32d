using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Audio;

/// <summary>Names what the tile game is heard through: its music and its sounds.</summary>
public static class BrindleAudioRegister
{
    /// <summary>Must have been called before the audio system is first used.</summary>
    public static void Install() => Resources.Register(
        AudioRegister.AssetFileName,
        static () => new AudioRegister(new(BuildPlayer), new Template<Component>(BrindleAudioStream.Build)));

    private static AudioPlayer BuildPlayer(SceneObject parent) => new SceneObject("Music", parent).Add<AudioPlayer>(static player =>
    {
        player.DefaultPlaylist = new("Default", Music.Evening, Music.Morning);
        player.DefaultVolume = 0.4f;
    });
}
