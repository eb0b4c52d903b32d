using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Zandle.Data.Audio;

/// <summary>Names what the puzzle is heard through: its music and its sounds.</summary>
public static class ZandleAudioRegister
{
    /// <summary>The name under which the winter holidays ask for their music.</summary>
    private const string ChristmasPlaylist = "Christmas";

    /// <summary>Must have been called before the audio system is first used.</summary>
    public static void Install() => Resources.Register(
        AudioRegister.AssetFileName,
        static () => new AudioRegister(new(BuildPlayer), new Template<Component>(ZandleAudioStream.Build)));

    private static AudioPlayer BuildPlayer(SceneObject parent) => new SceneObject("Music", parent).Add<AudioPlayer>(static player =>
    {
        player.DefaultPlaylist = new("Default", Music.Morning, Music.Evening);
        player.CustomPlaylists = [new(ChristmasPlaylist, Music.Snowfall)];
        player.DefaultVolume = 0.4f;
    });
}
