using Kestrova.Common.Data.Audio;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;

namespace Kestrova.Brindle;

/// <summary>Starts the tile game in its window.</summary>
public static class BrindleGame
{
    /// <summary>Runs until the player leaves.</summary>
    /// <param name="arguments">The switches of <see cref="DesktopOptions.With"/>.</param>
    public static int Run(string[] arguments)
    {
        Install();

        // Reading the first pictures takes a moment, which the opening of the window hides.
        Task.Run(static () => EnvironmentSystem.Instance).Forget();
        Task.Run(static () => StringsStore.Instance).Forget();
        return DesktopHost.Run(new DesktopOptions(ThisGame.Name, LauncherScene.Endpoint)
        {
            AlreadyOpen = static () => StringId.AlreadyOpenMessage.ToText(),
            OpenLink = OpenLink,
        }.With(arguments));
    }

    /// <summary>Follows a friend's invitation. Any other address leads nowhere.</summary>
    public static void OpenLink(Uri link)
    {
        if (RoomCode.Read(link.AbsoluteUri).Length > 0)
            CloudPlatform.Device.Messages.Open(link);
        else
            EngineLog.Warning("The game was opened with a link that is no invitation.");
    }

    /// <summary>Makes the game's scenes and sounds known, for whichever host is to run them.</summary>
    public static void Install()
    {
        ThisGame.Name = "Brindle";
        BrindleAudioRegister.Install();
        BrindleScenes.Register();
    }
}
