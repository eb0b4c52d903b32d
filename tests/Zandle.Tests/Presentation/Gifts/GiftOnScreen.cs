using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.UI.Navigation;

namespace Kestrova.Zandle.Tests.Presentation.Gifts;

/// <summary>A run of a player who has played before, with a dialog over the game. The game begins anew with each, the player's data stay.</summary>
internal sealed class GiftOnScreen : IDisposable
{
    /// <summary>In a real season the game looks up its dates in the cloud.</summary>
    private const string UsualSeasons = "{}";

    public GiftOnScreen(string folder, Func<IZandleNavigator, SceneController, Task<SceneController?>> open)
    {
        File.WriteAllText(Directory.CreateDirectory(Path.Combine(folder, "cloud")).FullName + "/remote_config.json", UsualSeasons);
        Game = new(folder: folder, prepare: static _ =>
            Preferences.SetInt("ncg-ngs-session-id", Math.Max(Preferences.GetInt("ncg-ngs-session-id"), 1)));
        Game.UntilOpen("Game").UntilSignedIn();
        LocalizationSystem.Instance.SetLanguage(SystemLanguage.English);
        var dialog = open(ZandleNavigator.Instance, SceneManager.Instance.GetTopNode()!.Controller!);
        Game.Host.Until(() => dialog.IsCompleted).Run(0.2f);
        Before = Lightbulbs;
    }

    public RunningGame Game { get; }

    /// <summary>How many there were when the dialog had opened.</summary>
    public long Before { get; }

    public long Lightbulbs
    {
        get
        {
            var wallets = Game.Application.GetRepositoriesFactory().CreateWalletsRepository().GetWallets(LoadingMode.Local);
            Game.Host.Until(() => wallets.IsCompleted);
            return wallets.Result.Single(static wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs).Balance;
        }
    }

    public GiftOnScreen Tap(StringId text)
    {
        Game.Host.Tap(Top().GetInChildren<TextLabel>().First(label => label.Object.IsActiveInHierarchy && label.Text == text.ToText()));
        return this;
    }

    public bool Shows(string text) => Top().GetInChildren<TextLabel>().Any(label => label.Object.IsActiveInHierarchy && label.Text == text);

    public GiftOnScreen Until(string endpoint)
    {
        Game.UntilOpen(endpoint).Host.Run(0.2f);
        return this;
    }

    public void Dispose() => Game.Dispose();

    private static SceneObject Top() => SceneManager.Instance.GetTopNode()!.Controller!.Object;
}
