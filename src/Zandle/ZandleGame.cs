using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Data.Audio;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle;

/// <summary>Starts the puzzle game in its window.</summary>
public static class ZandleGame
{
    /// <summary>Runs until the player leaves.</summary>
    /// <param name="arguments">The switches of <see cref="DesktopOptions.With"/>.</param>
    public static int Run(string[] arguments)
    {
        Install();

        // Reading the first pictures takes a moment, which the opening of the window hides.
        Task.Run(static () => EnvironmentSystem.Instance).Forget();
        Task.Run(static () => StringsStore.Instance).Forget();
        return DesktopHost.Run(new DesktopOptions(ThisGame.Name, ApplicationScene.Endpoint)
        {
            AlreadyOpen = static () => StringId.AlreadyOpenMessage.ToText(),
        }.With(arguments));
    }

    /// <summary>Makes the game's scenes and sounds known, for whichever host is to run them.</summary>
    public static void Install()
    {
        ThisGame.Name = "Zandle";
        ZandleAudioRegister.Install();
        HolidayDecorations.Register();
        ZandleScenes.Register();
    }
}
