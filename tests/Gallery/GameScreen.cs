using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Tests.Presentation;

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
        game.UntilOpen("Game").UntilSignedIn().Host.Run(1.5f);
        open(ZandleNavigator.Instance, SceneManager.Instance.GetTopNode()!.Controller!);
        game.UntilOpen(endpoint);
    });
}
