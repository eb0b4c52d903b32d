using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.Table;

/// <summary>A game at the table, played with the pointer.</summary>
internal sealed class TableGame : IDisposable
{
    public TableGame(BrindleGameId variant = BrindleGameId.AllFives, int width = 540, int height = 960, Action<RunningBrindle>? prepare = null)
    {
        Game = new(width: width, height: height, prepare: game =>
        {
            game.Ads.HasAds = false;
            new BrindlePlayerPrefsRepository().IsUserSeenStartChattingHint = true; // it comes when the bot speaks, and takes the next tap
            prepare?.Invoke(game);
        });
        Game.UntilHome();
        Open(variant);
    }

    /// <summary>Lays a table in a game that runs already.</summary>
    public TableGame(RunningBrindle game, BrindleGameId variant)
    {
        Game = game;
        Game.Ads.HasAds = false;
        Game.UntilHome();
        Open(variant);
    }

    /// <summary>Sits down at the table that the player has found.</summary>
    public TableGame(RunningBrindle game) => Game = game;

    public RunningBrindle Game { get; }

    public HeadlessHost Host => Game.Host;

    public GameScene Scene => Game.Scene<GameScene>();

    public IEnumerable<PlayerDiceView> PlayableDices => Find<PlayerDiceView>().Where(static view => view.Dice is { IsInteractable: true, CanBePlacedOnBoard: true });

    public void Open(BrindleGameId variant)
    {
        BotTable.Lay(Host, variant);
        BrindleNavigator.Instance.OpenGame();
        Game.UntilOpen(GameScene.Endpoint);
    }

    public IEnumerable<T> Find<T>() where T : Component => Scene.Object.GetInChildren<T>().Where(static view => view.Object.IsActiveInHierarchy);

    /// <summary>Does what a player would do next, or lets half a second pass.</summary>
    public void Go()
    {
        if (SceneManager.Instance.GetTopNode() is not { ActiveTransaction: TransactionVariant.None } top)
            Host.Step();
        else if (top.Endpoint == RoundResultDialogScene.Endpoint)
            Host.Tap(Game.Scene<RoundResultDialogScene>().Object.GetInChildren<PositiveButton>().First()).Run(1);
        else if (Find<BoneyardDiceView>().FirstOrDefault(static view => view.BoneyardDice is { IsLocked: false, IsEmpty: false }) is { } slot && Find<BoneyardView>().First().IsVisible)
            Host.Tap(slot).Run(0.5f);
        else if (PlayableDices.FirstOrDefault() is { } dice)
            Play(dice);
        else
            Host.Run(0.5f);
    }

    /// <summary>Taps a tile, and where it fits several ends also one of these.</summary>
    public void Play(PlayerDiceView dice)
    {
        Host.Tap(dice.Content!).Run(0.3f);
        if (Find<BoardDiceView>().FirstOrDefault(static view => view.BoardDice.SelectionState == BoardDiceSelectionState.Question) is { } end)
            Host.Tap(end.Content!).Run(0.3f);
    }

    /// <summary>Plays on until the condition holds.</summary>
    public TableGame Until(Func<bool> condition, int steps = 4000)
    {
        while (!condition())
        {
            if (--steps < 0)
                throw new TimeoutException($"The game is stuck at {Game.Top}.");
            Go();
        }

        return this;
    }

    public void Dispose() => Game.Dispose();
}
