using Kestrova.Core.Audio;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Stops the game's time and silences its music while an ad covers the screen.</summary>
internal static class PausedGame
{
    private static readonly object s_ad = new();

    public static void Begin() => Set(paused: true);

    public static void End() => Set(paused: false);

    private static void Set(bool paused)
    {
        AudioSystem.Instance.GetAudioPlayer()?.Mute(paused);
        Clock.Hold(s_ad, paused);
    }
}
