/*
 * Puts the board, hand and boneyard views on a headless host with no game behind them, so that a
 * test can deal view models, move the pointer and read back what the views tell their listener.
 * The constructor registers and opens the scene first and sets the listeners afterwards, because
 * the views come into being in Build. Most listener calls end as short strings in Reports, in the
 * order they arrive, while a drag from the hand goes on to the board as a cursor position.
 * Disposing the table disposes its host.
 */
using System.Numerics;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation.UI.Game;

/// <summary>The tile views on a table without a game: tests say what lies where, and play with the pointer.</summary>
internal sealed class TileTable : IDisposable, BoardView.IViewListener, PlayerHandView.IViewListener, BoneyardView.IViewListener
{
    private const string SceneName = "TileTable";

    public TileTable(int width = 540, int height = 960)
    {
        Host = new HeadlessHost(width, height);
        SceneLoader.Register(SceneName, Build);
        Host.Open(SceneName);
        (Board.Listener, Hand.Listener, Boneyard.Listener) = (this, this, this);
    }

    public HeadlessHost Host { get; }

    public DiceViewPoolManager Pool { get; private set; } = null!;

    public BoardView Board { get; private set; } = null!;

    public PlayerHandView Hand { get; private set; } = null!;

    public BoneyardView Boneyard { get; private set; } = null!;

    /// <summary>What the views have reported, such as "drop 6|4".</summary>
    public List<string> Reports { get; } = [];

    /// <summary>Called when a tile of the hand is dropped or tapped.</summary>
    public Action<PlayerDiceView>? Dropped { get; set; }

    public static PlayerDiceViewModel InHand(int a, int b, bool isLocked = false, DiceSelectionState state = default) =>
        new(new("me", a, b)) { IsVisible = true, IsInteractable = !isLocked, IsLocked = isLocked, SelectionState = state };

    public static List<BoardDiceViewModel> OnBoard(IEnumerable<BoardDice> board) =>
        [.. board.Select(static dice => new BoardDiceViewModel(dice) { IsSpinnerVisible = true, IsConnectable = dice.HasEmptySlot })];

    /// <summary>A line from the first tile on, each put to the one before.</summary>
    public static List<BoardDice> Line(params (int A, int B)[] dices)
    {
        // Each link is entered on both tiles. For (6, 5), (5, 3) the second lists the first and
        // the first lists the second. Whether the touching numbers match is not checked, and no
        // arguments give an empty list.
        List<BoardDice> line = [];
        foreach (var (a, b) in dices)
        {
            BoardDice dice = new(a, b);
            if (line.Count > 0)
            {
                dice.ConnectedDices.Add(line[^1]);
                line[^1].ConnectedDices.Add(dice);
            }

            line.Add(dice);
        }

        return line;
    }

    /// <summary>
    /// Replaces the whole hand of "me" and lets the host run on, so that positions have settled
    /// before a test measures them. It returns the table so that it can follow the constructor in
    /// one expression.
    /// </summary>
    public TileTable Deal(params PlayerDiceViewModel[] dices)
    {
        Hand.SetPlayerHand(new("me", [.. dices]));
        Host.Run(1);
        return this;
    }

    /// <summary>A tile of the hand, wherever it is now.</summary>
    public PlayerDiceView Dice(int a, int b) => Hand.Object.GetInChildren<PlayerDiceView>().First(view => view.Dice.Dice.HasSides(a, b));

    /// <summary>
    /// Measures the content and not its holder, since a tile that is dragged or gliding lies away
    /// from its holder's place. The holder must have content.
    /// </summary>
    public Vector2 PlaceOf(ContentHolderView view) => view.Content!.Transform.WorldRect.Center;

    public void OnBoardConnectionDiceChanged(BoardView boardView, BoardDiceView? boardDice) =>
        Reports.Add($"end {(boardDice is null ? "none" : Name(boardDice.BoardDice.Dice))}");

    public void OnBoardDiceClickListener(BoardView boardView, BoardDiceView boardDice) => Reports.Add($"click {Name(boardDice.BoardDice.Dice)}");

    public void OnSelectedDiceChanged(PlayerDiceView diceView, bool confirmed) =>
        Reports.Add($"{(confirmed ? "confirm" : "select")} {Name(diceView.Dice.Dice)}");

    public void OnDropDice(PlayerHandView handView, PlayerDiceView diceView)
    {
        // The report is written before the callback runs, because the callback may deal a new hand
        // and so change what the view holds.
        Reports.Add($"drop {Name(diceView.Dice.Dice)}");
        Dropped?.Invoke(diceView);
    }

    /// <summary>
    /// Stands in for the game's link between hand and board. What the board makes of the position
    /// comes back through OnBoardConnectionDiceChanged as an "end" report.
    /// </summary>
    public void OnDiceDrag(PlayerHandView handView, PlayerDiceView diceView, Vector3 position, bool thresholdPassed) =>
        Board.SetCursorPosition(position, thresholdPassed);

    /// <summary>
    /// Boneyard tiles are reported by Id, such as "confirm 1", and not by their sides as in the
    /// hand.
    /// </summary>
    public void OnSelectedDiceChanged(BoneyardDiceView diceView, bool confirmed) => Reports.Add($"{(confirmed ? "confirm" : "select")} {diceView.BoneyardDice.Id}");

    public void OnDropDice(BoneyardView boneyardView, BoneyardDiceView diceView) => Reports.Add($"draw {diceView.BoneyardDice.Id}");

    public void Dispose() => Host.Dispose();

    private static string Name(Dice dice) => $"{dice.SideA}|{dice.SideB}";

    private void Build(Scene scene)
    {
        var root = new SceneObject("Table", scene);
        Kit.Background(root);
        // The pool comes first because the three views take it. Sharing one pool is what lets the
        // same tile object pass from one view to another.
        Pool = DiceViewPoolManager.Build(root);
        Board = BoardView.Build(root, Pool);
        Board.Transform.Center(1024, 1236, 0, 12);
        Hand = PlayerHandView.Build(root, Pool, 940, 58);
        Hand.Transform.AnchoredPosition = new(0, -438);
        Boneyard = BoneyardView.Build(root, Pool, "Draw a tile", "The boneyard is closed");
    }
}
