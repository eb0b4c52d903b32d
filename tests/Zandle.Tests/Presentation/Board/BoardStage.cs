/*
 * Builds the views of the game screen in a headless host, so tests can deal digits, touch cells
 * and run animations without game logic. The constructor registers a scene whose builder fills the
 * view properties, opens it, and then initializes the board and the points. After that Deal puts
 * digits on the board, Play and Start run routines on it, and Taps keeps the ids of touched cells.
 * Simulated time passes when the host is run, and Dispose closes the host.
 */
using System.Collections;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Tests.Presentation.Board;

/// <summary>The game screen's views around a board, without a game.</summary>
internal sealed class BoardStage : IDisposable
{
    public const int Columns = 9;

    public BoardStage(int width = 540, int height = 960)
    {
        Host = new HeadlessHost(width, height);
        // The scene is tied to this stage: opening it calls Build, which fills the properties
        // below. They are null until then, so Board and Points can be initialized only after Open.
        SceneLoader.Register("BoardStage", scene => Build(new SceneObject("Screen", scene)));
        Host.Open("BoardStage");
        Board.Initialize(GameBoardCellView.Template);
        Points.Initialize(ScoreProjectileView.CreateTemplate(Score.Transform));
        // Only records the touch and selects nothing. A test that sets its own listener replaces
        // this one and has to add to Taps itself.
        Board.OnCellClickListener = (_, cell) => Taps.Add(cell.Id);
    }

    public HeadlessHost Host { get; }
    public List<int> Taps { get; } = [];
    public GameBoardManager Board { get; private set; } = null!;
    public NumericTextView Score { get; private set; } = null!;
    public ScoreProjectileManager Points { get; private set; } = null!;
    public GameHintButton AddNumbers { get; private set; } = null!;
    public BoardCellSwapBehaviour Swap { get; private set; } = null!;
    public AddNumbersBonusScoreBehaviour Bonus { get; private set; } = null!;
    public JourneyTargetCrystalsView Targets { get; private set; } = null!;
    public CollectedJourneyCrystalsBehaviour Crystals { get; private set; } = null!;
    public JourneyTargetPreviewBehaviour Preview { get; private set; } = null!;
    public StageUpManager StageUp { get; private set; } = null!;
    public BestScoreManager BestScore { get; private set; } = null!;
    public AdBreakView AdBreak { get; private set; } = null!;
    public TooltipView Tooltip { get; private set; } = null!;
    public ActiveHintTooltipView ActiveHint { get; private set; } = null!;
    public PointerView Pointer { get; private set; } = null!;

    /// <summary>Digits in reading order, 9 a row, their ids counting from 1; a cleared digit stands after an "x", a gap between rows is free.</summary>
    public static List<GameBoardNumberViewModel> Numbers(string rows, int columns = Columns)
    {
        List<GameBoardNumberViewModel> numbers = [];
        var dead = false;
        foreach (var sign in rows)
        {
            // Id, row and column come from the count of digits so far, so spaces do not start a
            // row. With 9 columns the tenth digit gets id 10, row 1, column 0.
            if (char.IsAsciiDigit(sign))
                numbers.Add(new(numbers.Count + 1, sign - '0', dead, numbers.Count / columns, numbers.Count % columns));
            // Holds for the very next sign only: in "12x34" the 3 is cleared and the 4 is not.
            dead = sign == 'x';
        }

        return numbers;
    }

    /// <summary>
    /// As 7 and 9 share no factor, a full row holds each digit once: 1 8 6 4 2 9 7 5 3. The columns
    /// are fixed at 9 here.
    /// </summary>
    public static List<GameBoardNumberViewModel> Many(int count) =>
        [.. Enumerable.Range(0, count).Select(static i => new GameBoardNumberViewModel(i + 1, i * 7 % 9 + 1, false, i / Columns, i % Columns))];

    /// <summary>Brings the board to these digits and lets everything settle.</summary>
    public BoardStage Deal(List<GameBoardNumberViewModel> numbers)
    {
        Play(Board.SetNumbers(numbers, withAudio: false));
        // SetNumbers can be done before its cells have finished appearing, so a further second
        // passes before a test measures or takes a picture.
        Host.Run(1);
        return this;
    }

    /// <summary>Runs a routine to its end.</summary>
    public void Play(IEnumerator steps)
    {
        var routine = Start(steps);
        Host.Until(() => routine.IsDone);
    }

    /// <summary>
    /// The board owns the routine. Its first step runs at once, so tests can check the result
    /// before a frame has passed.
    /// </summary>
    public Routine Start(IEnumerator steps) => Board.StartRoutine(steps);

    /// <summary>
    /// An id that is not on the board gives null, which shows up at the caller's first use.
    /// </summary>
    public GameBoardCellView Cell(int id) => Board.FindCellView(id)!;

    public void Dispose() => Host.Dispose();

    private void Build(SceneObject screen)
    {
        screen.Add<Canvas>();
        screen.Add<Panel>(static panel => panel.Gradient = Palette.Background);
        // A column 1080 units wide in the middle of the screen, as high as the window. At the
        // usual 540 pixels it fills the width with 2 units to a pixel.
        var middle = new SceneObject("Middle", screen);
        middle.Transform.AnchorMin = new(0.5f, 0);
        middle.Transform.AnchorMax = new(0.5f, 1);
        middle.Transform.SizeDelta = new(1080, 0);

        var header = new SceneObject("Header", middle);
        header.Transform.Top(250);
        var score = new SceneObject("Score", header);
        score.Transform.Center(400, 110);
        Score = NumericTextView.Build(score, FontFace.Bold, 84, Palette.Ink);
        var targets = new SceneObject("Targets", middle);
        targets.Transform.Top(110, 140);
        Targets = JourneyTargetCrystalsView.Build(targets);
        // Hidden from the start, as in a game without crystals; setting a crystal target brings it
        // up.
        Targets.Object.SetActive(false);

        var board = new SceneObject("BoardPlace", middle);
        // Leaves 260 units above for the header and 420 below for the buttons, so the height of
        // the board follows the window.
        board.Transform.Fill(36, 260, 36, 420);
        Board = GameBoardManager.Build(board);

        var buttons = new SceneObject("Buttons", middle);
        buttons.Transform.Bottom(200, 190, 36, 36);
        // The order matters from here: the bonus is given this button and the score, and the
        // crystals are given the board and the targets, so those have to exist first.
        AddNumbers = BuildAddNumbers(buttons);
        Swap = BoardCellSwapBehaviour.Build(middle);
        Crystals = CollectedJourneyCrystalsBehaviour.Build(middle, Board, Targets);
        Points = ScoreProjectileManager.Build(middle);
        Bonus = AddNumbersBonusScoreBehaviour.Build(middle, AddNumbers, Score);
        StageUp = StageUpManager.Build(board);
        BestScore = BestScoreManager.Build(board);
        Preview = JourneyTargetPreviewBehaviour.Build(board);
        ActiveHint = ActiveHintTooltipView.Build(buttons);
        Pointer = PointerView.Build(board);
        Tooltip = TooltipView.Build(middle, StringId.GameNoPairMessage);
        Tooltip.Transform.Bottom(110, 420, 260, 260);
        // Hangs on the screen itself and not on the middle column, so it is not bound to the 1080
        // units.
        AdBreak = AdBreakView.Build(screen);
    }

    private static GameHintButton BuildAddNumbers(SceneObject parent)
    {
        var button = new SceneObject("AddNumbers", parent);
        button.Transform.Center(184, 184);
        // A radius of 92 is half of 184, which makes the button round.
        button.Add<Panel>(static panel => (panel.Gradient, panel.CornerRadius) = (Palette.PrimaryGradient, 92));
        var counter = Badge.Build(button);
        // Both parts of the badge are handed over: the text for the number and its parent object
        // as the counter around it.
        return button.Add<GameHintButton>(view => (view.CounterText, view.Counter) = (counter, counter.Object.Parent!));
    }
}
