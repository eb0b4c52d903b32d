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

/// <summary>A game on its real screen, played with the pointer.</summary>
internal sealed class GameOnScreen : IDisposable
{
    private GameOnScreen(GameViewModel game, Action<RunningGame>? prepare, int width, int height)
    {
        Running = new RunningGame(width: width, height: height, prepare: prepare);
        Running.UntilOpen(GameScene.Endpoint);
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

    public GameBoardCellView Cell(int row, int column) => Cells.First(cell => cell.Row == row && cell.Column == column);

    public bool IsDead(int row, int column) => Cell(row, column).State == GameBoardCellView.ViewState.Dead;

    public bool IsSelected(int row, int column) => Cell(row, column).State == GameBoardCellView.ViewState.Selected;

    public T Find<T>(string? name = null) where T : class => Scene.Object.GetInChildren<T>()
        .First(found => name is null || found is Component { Object: var item } && item.ToString()!.Contains(name, StringComparison.Ordinal));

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
