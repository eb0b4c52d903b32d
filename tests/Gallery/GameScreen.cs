using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Results;

namespace Kestrova.Gallery;

/// <summary>A screen of the puzzle and the way there from a running game.</summary>
internal sealed record GameScreen(string Name, Action<RunningGame> Open)
{
    /// <summary>Sets up the player's data and the device before the game starts.</summary>
    public Action<RunningGame>? Prepare { get; init; }

    /// <summary>How long it is looked at before its picture is taken.</summary>
    public float SecondsToSettle { get; init; } = 1.5f;

    /// <summary>A screen that comes by itself when the game starts.</summary>
    public static GameScreen AtStart(string name, string endpoint, Action<RunningGame> prepare) =>
        new(name, game => game.UntilOpen(endpoint)) { Prepare = prepare };

    /// <summary>A screen or dialog that is opened from the one on top.</summary>
    public static GameScreen From(string name, string endpoint, Action<IZandleNavigator, SceneController> open) => new(name, game =>
    {
        game.Play().UntilSignedIn().Host.Run(1.5f);
        open(ZandleNavigator.Instance, SceneManager.Instance.GetTopNode()!.Controller!);
        game.UntilOpen(endpoint);
    });

    /// <summary>A dialog that is opened over the main menu.</summary>
    public static GameScreen FromHome(string name, string endpoint, Action<IZandleNavigator, SceneController> open) => new(name, game =>
    {
        game.UntilHome().UntilSignedIn().Host.Run(1);
        open(ZandleNavigator.Instance, game.Scene<MainMenuScene>());
        game.UntilOpen(endpoint);
    });

    /// <summary>Another game than the one that comes by itself, begun from the end of that.</summary>
    public static GameScreen Playing(string name, GameViewModel play) => new(name, game =>
    {
        game.UntilHome();
        ZandleNavigator.Instance.OpenGameResult(Endings.Classic(1284, 12480), null);
        game.UntilOpen(GameResultScene.Endpoint);
        ZandleNavigator.Instance.OpenGame(play, null);
        game.UntilOpen(GameScene.Endpoint);
    });

    /// <summary>A dialog that a button of the settings opens.</summary>
    public static GameScreen FromSettings(string name, string endpoint, Action<IZandleSettingsContract.IZandleSettingsPresenter> tap) => new(name, game =>
    {
        game.Play().UntilSignedIn().Host.Run(1.5f);
        ZandleNavigator.Instance.OpenSettings(SceneManager.Instance.GetTopNode()!.Controller!, new(SettingsPage.Account, false));
        game.UntilOpen(SettingsScene.Endpoint);
        tap(game.Scene<SettingsScene>().Presenter);
        game.UntilOpen(endpoint);
    });
}
