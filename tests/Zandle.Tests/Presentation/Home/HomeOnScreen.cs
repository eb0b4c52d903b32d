using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Home;

/// <summary>The running game with its player at home, who finds things by what is written on them.</summary>
internal sealed class HomeOnScreen : IDisposable
{
    /// <param name="folder">The player's data, which stay for the next visit.</param>
    public HomeOnScreen(string? folder = null, string device = "phone", Action<RunningGame>? prepare = null)
    {
        Game = new(folder: folder, device: device, prepare: ExpectNoBonus + prepare);
        Game.UntilHome().UntilSignedIn().Host.Run(0.5f);
    }

    public RunningGame Game { get; }

    public MainMenuPage Page => (SceneManager.Instance.GetRootNode()?.Controller as MainMenuScene)?.ActivePage ?? MainMenuPage.None;

    public IZandleGameRepository Games => Game.Application.GetRepositoriesFactory().CreateZandleGameRepository();

    /// <summary>Everything that can be read on any page or dialog, the topmost first.</summary>
    private static IEnumerable<TextLabel> Labels => SceneManager.Instance.GetHierarchyTree()
        .Where(static node => node.Controller is not null)
        .OrderByDescending(static node => node.Level)
        .SelectMany(static node => node.Controller!.Object.GetInChildren<TextLabel>())
        .Where(static label => label.Object.IsActiveInHierarchy);

    /// <summary>The first run gives none, and this one passes for it.</summary>
    public static void ExpectNoBonus(RunningGame game) => Preferences.SetInt("ncg-ngs-session-id", 0);

    public bool Shows(StringId text) => Shows(text.ToText());

    public bool Shows(string text) => Labels.Any(label => label.Text == text);

    /// <summary>Taps without waiting for anything.</summary>
    public HomeOnScreen Tap(StringId text)
    {
        Game.Host.Tap(Labels.First(label => label.Text == text.ToText()));
        return this;
    }

    /// <summary>Taps a card once the tournament's has come, which moves the others aside.</summary>
    public HomeOnScreen TapCard(StringId title)
    {
        Game.Host.Until(() => Shows("Monthly Tournament")).Run(0.1f);
        return Tap(title);
    }

    public HomeOnScreen Until(MainMenuPage page)
    {
        Game.Host.Until(() => Page == page).Run(0.5f);
        return this;
    }

    /// <summary>Waits for the game screen.</summary>
    /// <returns>What it was told to play.</returns>
    public GameViewModel UntilPlaying()
    {
        Game.UntilOpen(GameScene.Endpoint);
        return GameScene.OpenSceneArgs.Read(Game.Scene<GameScene>().Args)!;
    }

    /// <summary>Stores a classic game, as if the player had left it, and shows home with it.</summary>
    public HomeOnScreen Keep(GameSave save)
    {
        Games.SaveGame(save);
        Game.Host.Until(() => Shows(StringId.ContinueGameButton)).Run(0.1f);
        return this;
    }

    public void Dispose() => Game.Dispose();
}
