using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Gallery;

/// <summary>Every screen and dialog of the tile game, and the way there from a running game.</summary>
internal static class BrindleScreens
{
    private static IReadOnlyList<Screen> All { get; } =
    [
        new("Launcher", static game => game.UntilOpen(LauncherDialogScene.Endpoint)) { SecondsToSettle = 0.1f },
        new("Home", static game => game.UntilHome()),
        new("Table", static game => Play(game, BrindleGameId.AllFives)) { SecondsToSettle = 3 },
        new("TableDraw", static game => Play(game, BrindleGameId.Draw)) { SecondsToSettle = 3 },
        FromTable("Settings", SettingsDialogScene.Endpoint, static (navigator, scene) => navigator.OpenSettingsDialog(scene, new(isCloseGameAvailable: false))),
    ];

    public static void Draw(ScreenPictures pictures)
    {
        foreach (var language in pictures.Languages)
        {
            foreach (var screen in All.Where(screen => pictures.IsWanted(screen.Name)))
            {
                using var game = new RunningBrindle();
                LocalizationSystem.Instance.SetLanguage(language);
                screen.Open(game);
                pictures.Take(game.Host, screen.Name, language, screen.SecondsToSettle, game.Faults);
            }
        }
    }

    private static void Play(RunningBrindle game, BrindleGameId variant)
    {
        game.UntilHome();
        new BotMatch().Start(variant);
        BrindleNavigator.Instance.OpenGame();
        game.UntilOpen(GameScene.Endpoint);
    }

    /// <summary>A dialog that is opened over a game.</summary>
    private static Screen FromTable(string name, string endpoint, Action<IBrindleNavigator, SceneController> open) => new(name, game =>
    {
        Play(game, BrindleGameId.AllFives);
        game.Host.Run(2);
        open(BrindleNavigator.Instance, game.Scene<GameScene>());
        game.UntilOpen(endpoint);
    });

    private sealed record Screen(string Name, Action<RunningBrindle> Open)
    {
        /// <summary>How long it is looked at before its picture is taken.</summary>
        public float SecondsToSettle { get; init; } = 1.5f;
    }
}
