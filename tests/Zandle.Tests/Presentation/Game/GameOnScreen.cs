using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Zandle.Tests.Presentation.Game;

/// <summary>The hint buttons, from left to right.</summary>
public enum Hint
{
    Undo,
    Lightbulb,
    AddNumbers,
    Eraser,
    Bomb,
    Swap,
}

/// <summary>A game on its real screen, played with the pointer.</summary>
internal sealed class GameOnScreen : IDisposable
{
    private GameOnScreen(GameViewModel game, Action<RunningGame>? prepare, int width, int height)
    {
        Running = new RunningGame(width: width, height: height, prepare: prepare);
        Running.UntilHome();
        Open(game);
    }

    public RunningGame Running { get; }

    public HeadlessHost Host => Running.Host;

    public GameScene Scene => Running.Scene<GameScene>();

    private IEnumerable<GameBoardCellView> Cells => Find<GameBoardManager>().Object.GetInChildren<GameBoardCellView>()
        .Where(static cell => cell.Object.IsActiveInHierarchy);

    /// <summary>A classic game on a drawn board: digits row by row, a dot for a cleared one.</summary>
    public static GameOnScreen With(
        string board, int addNumbers = 5, int score = 0, Action<RunningGame>? prepare = null, int width = 540, int height = 960) =>
        Play(new(TestGame.Save(Boards.Cells(board), addNumbers, score), DailyChallengeGameProperties.None, null), prepare, width, height);

    public static GameOnScreen Play(GameViewModel game, Action<RunningGame>? prepare = null, int width = 540, int height = 960) =>
        new(game, prepare, width, height);

    /// <summary>Leaves whatever is open, and opens this game.</summary>
    public GameOnScreen Open(GameViewModel game)
    {
        SceneRegistry.Register<WaitingRoom>(static _ => { });
        ZandleNavigator.Instance.OpenScene(WaitingRoom.Endpoint, null);
        Running.UntilOpen(WaitingRoom.Endpoint);
        ZandleNavigator.Instance.OpenGame(game, null);
        Running.UntilOpen(GameScene.Endpoint);
        return Settle();
    }

    public GameOnScreen Tap(int row, int column)
    {
        Host.Tap(Cell(row, column));
        return this;
    }

    public GameOnScreen Tap(Hint hint) => Tap(Button(hint));

    public GameOnScreen Tap(Component button)
    {
        Host.Tap(button);
        return this;
    }

    /// <summary>Lets everything that moves come to rest.</summary>
    public GameOnScreen Settle(float seconds = 2)
    {
        Host.Run(seconds);
        return this;
    }

    public GameHintButton Button(Hint hint) => Scene.Object.GetInChildren<GameHintButton>().ElementAt((int)hint);

    public GameBoardCellView Cell(int row, int column) => Cells.First(cell => cell.Row == row && cell.Column == column);

    public bool IsDead(int row, int column) => Cell(row, column).State == GameBoardCellView.ViewState.Dead;

    public bool IsSelected(int row, int column) => Cell(row, column).State == GameBoardCellView.ViewState.Selected;

    public T Find<T>() where T : class => Scene.Object.GetInChildren<T>().First();

    /// <summary>Taps the button with that text in the dialog on top, or anywhere on the screen when none is open.</summary>
    public GameOnScreen TapText(StringId text) => Tap(SceneManager.Instance.GetTopNode()!.Controller!.Object.GetInChildren<AbstractButton>()
        .First(button => button.Object.IsActiveInHierarchy && button.Object.GetInChildren<TextLabel>().Any(label => label.Text == text.ToText())));

    /// <summary>Whether that text can be read on the game screen.</summary>
    public bool Shows(string text) => Scene.Object.GetInChildren<TextLabel>().Any(label => label.Object.IsActiveInHierarchy && label.Text == text);

    /// <summary>Waits for a screen, whatever dialogs it opens by itself.</summary>
    public void UntilShown(string endpoint) => Host.Until(() => SceneManager.Instance.GetRootNode() is { ActiveTransaction: TransactionVariant.None } root && root.Endpoint == endpoint);

    /// <summary>Watches the ad on the screen for some seconds, and closes it.</summary>
    public GameOnScreen WatchAd(float seconds = 8)
    {
        Host.Until(() => Running.Ads.Screen is not null).Run(seconds).Tap(Running.Ads.Screen!.CloseButton);
        return Settle();
    }

    /// <summary>The board as it is drawn, row by row.</summary>
    public string Draw() => string.Join(' ', Cells.GroupBy(static cell => cell.Row).OrderBy(static row => row.Key).Select(static row =>
        string.Concat(row.OrderBy(static cell => cell.Column).Select(static cell => cell.State == GameBoardCellView.ViewState.Dead ? "." : cell.Number))));

    public void Dispose() => Running.Dispose();

    /// <summary>An empty screen between two games.</summary>
    [SceneAttributes(Endpoint)]
    private sealed class WaitingRoom : SceneController
    {
        public const string Endpoint = "WaitingRoom";

        protected override void OnCreateScene()
        {
        }

        protected override void OnDestroyScene()
        {
        }
    }
}
