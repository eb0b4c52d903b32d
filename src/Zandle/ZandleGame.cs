using System.Globalization;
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
    /// <summary>
    /// Runs until the player leaves. Switches: --opengl and --raster choose how it draws, --quit-after SECONDS ends it by itself,
    /// --report-start logs how long the start took.
    /// </summary>
    public static int Run(string[] arguments)
    {
        Install();

        // Reading the first pictures takes a moment, which the opening of the window hides.
        _ = Task.Run(static () => EnvironmentSystem.Instance);
        _ = Task.Run(static () => StringsStore.Instance);
        return DesktopHost.Run(new DesktopOptions("Zandle", ApplicationScene.Endpoint)
        {
            AlreadyOpen = static () => StringId.AlreadyOpenMessage.ToText(),
            Drawing = arguments.Contains("--opengl") ? Drawing.OpenGl : arguments.Contains("--raster") ? Drawing.Raster : Drawing.Automatic,
            QuitAfter = SecondsAfter(arguments, "--quit-after"),
            ReportStart = arguments.Contains("--report-start"),
        });
    }

    /// <summary>Makes the game's scenes and sounds known, for whichever host is to run them.</summary>
    public static void Install()
    {
        ZandleAudioRegister.Install();
        HolidayDecorations.Register();
        ZandleScenes.Register();
    }

    private static double SecondsAfter(string[] arguments, string name) =>
        double.TryParse(arguments.SkipWhile(argument => argument != name).Skip(1).FirstOrDefault(), CultureInfo.InvariantCulture, out var seconds) ? seconds : 0;
}
