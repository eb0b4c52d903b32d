using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

/// <summary>A run of the game, looked at from home, where gifts and questions come by themselves.</summary>
internal sealed class Visit : IDisposable
{
    private const string RunsKey = "ncg-ngs-session-id";

    /// <param name="folder">The player's data, which stay for the next visit. Its seasons are the usual ones.</param>
    /// <param name="first">What comes first: a dialog, or home itself.</param>
    /// <param name="isFirstRun">Whether the player has never played before, and gets no daily bonus yet.</param>
    public Visit(string folder, string first = MainMenuScene.Endpoint, bool isFirstRun = false, Action<RunningGame>? prepare = null)
    {
        File.WriteAllText(Directory.CreateDirectory(Path.Combine(folder, "cloud")).FullName + "/remote_config.json", "{}");
        Game = new(folder: folder, prepare: game =>
        {
            Preferences.SetInt(RunsKey, isFirstRun ? 0 : 1);
            prepare?.Invoke(game);
        });
        Game.UntilOpen(first).UntilSignedIn();
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.English);
        Until(first);
    }

    public RunningGame Game { get; }

    public long Lightbulbs => Wait(Game.Application.GetRepositoriesFactory().CreateWalletsRepository().GetWallets(LoadingMode.Local))
        .Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance;

    public T Wait<T>(Task<T> task)
    {
        Game.Host.Until(() => task.IsCompleted);
        return task.Result;
    }

    public Visit Tap(StringId text)
    {
        Game.Host.Tap(Labels().First(label => label.Text == text.ToText()));
        return this;
    }

    public bool Shows(string text) => Labels().Any(label => label.Text == text);

    /// <summary>Waits until the scene is on top, and for what may still come over it.</summary>
    public Visit Until(string endpoint)
    {
        Game.UntilOpen(endpoint).Host.Run(1);
        Assert.Equal(endpoint, Game.Top);
        return this;
    }

    /// <summary>Taps the button as a hasty player does.</summary>
    /// <returns>The lightbulbs that it brought.</returns>
    public long Collect()
    {
        var before = Lightbulbs;
        Tap(StringId.ClaimButton).Tap(StringId.ClaimButton).Tap(StringId.ClaimButton);
        return Lightbulbs - before;
    }

    public void Dispose() => Game.Dispose();

    private static IEnumerable<TextLabel> Labels() =>
        SceneManager.Instance.GetTopNode()!.Controller!.Object.GetInChildren<TextLabel>().Where(static label => label.Object.IsActiveInHierarchy);
}
