/*
 * Builds the tutorial: a game page with progress bar, step text, practice board and hints, and a
 * result page with a cup and two buttons. Build runs from the registered factory and leaves the
 * finished views and animations in fields for the rest of the class. The animations come in pairs
 * that show and hide the same object; they are prepared here but not played. Much depends on the
 * order of creation, because later objects are drawn above earlier ones.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Animations;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class TutorialScene
{
    /// <summary>Five columns, and room for the three rows with an empty one below.</summary>
    private const float CellSize = 160;
    /// <summary>
    /// Five cells of 160 make a width of 800, and four make a height of 640. The places of the
    /// board and of the button below it are worked out from these.
    /// </summary>
    private const float BoardWidth = CellSize * 5;
    private const float BoardHeight = CellSize * 4;
    private const float AddNumbersSize = 184;

    private readonly Template<GameBoardCellView> _gameBoardCellViewRef = GameBoardCellView.Template;
    private readonly Template<PointerView> _pointerViewRef = PointerView.Template;

    private AbstractButton _btnClose = null!;
    private AbstractButton _btnRestart = null!;
    private AbstractButton _btnContinue = null!;
    private GameHintButton _btnAddNumbers = null!;
    private StepperBarView _stepperBarView = null!;
    private GameBoardManager _gameBoardManager = null!;
    private TextLabel _currentStepTitle = null!;
    private TextLabel _currentStepDescription = null!;
    private PageView _tutorialGame = null!;
    private PageView _tutorialResult = null!;
    /// <summary>
    /// Each pair works on one object, so its hide animation undoes what its show animation did.
    /// </summary>
    private AbstractAnimation _currentStepInfoShowAnimation = null!;
    private AbstractAnimation _currentStepInfoHideAnimation = null!;
    private AbstractAnimation _diagonalPairHintShowAnimation = null!;
    private AbstractAnimation _diagonalPairHintHideAnimation = null!;
    private AbstractAnimation _lineByLineHintShowAnimation = null!;
    private AbstractAnimation _lineByLineHintHideAnimation = null!;
    private SceneObject _dialogBackground = null!;
    private SceneObject _regualarBackground = null!;
    private SceneObject _confetti = null!;

    public static void Register() => SceneRegistry.Register<TutorialScene>(static scene => scene.Build());

    private void Build()
    {
        // This background belongs to the scene itself, while the dialog's background is part of
        // the content and so appears and disappears along with it.
        _regualarBackground = Kit.Background(Object);
        var content = AddFadingContent();
        _dialogBackground = Kit.Background(content);
        // Created between the background and the column, so the confetti falls behind the texts
        // and buttons.
        _confetti = ConfettiView.Build(content);
        var column = Kit.Column(content);
        // The two pages are filled by the methods passed in, which also set the fields for the
        // views on them.
        _tutorialGame = PageView.Build(column, "Game", BuildGame);
        _tutorialResult = PageView.Build(column, "Result", BuildResult);
        // Created after both pages, so that it lies above them and can be reached on either one.
        _btnClose = Kit.RoundButton(column, Icons.Close);
        _btnClose.Transform.Place(Vector2.One, 104, 104, 0, -32);
    }

    private void BuildGame(SceneObject page)
    {
        var steps = new SceneObject("Progress", page);
        // Starts 32 from the top and is 104 high, in line with the close button. The 150 left free
        // at the sides keeps the bar clear of that button, which is 104 wide.
        steps.Transform.Top(104, 32, 150, 150);
        _stepperBarView = StepperBarView.Build(steps);

        var middle = new SceneObject("Middle", page);
        // The parts inside are placed from the top of this block: step text to 340, board from 400
        // to 1040, button from 1130 to 1314. They have to fit into its height of 1500.
        middle.Transform.Center(Kit.ContentWidth, 1500, 0, -60);
        BuildStepInfo(middle);

        // Below the board's place in drawing order, which holds the hands that point at both.
        _btnAddNumbers = Kit.AddNumbersButton(middle, AddNumbersSize);
        // Measured from the top of the block: 400 down to the board, 640 for the board and a gap
        // of 90, so the button starts at 1130. If the board moves, the 400 has to change here too.
        _btnAddNumbers.Transform.Place(new(0.5f, 1), AddNumbersSize, AddNumbersSize, 0, -400 - BoardHeight - 90);
        _btnAddNumbers.SetCounterVisible(false);
        // Keeps its place but stays out of sight until a step of the tutorial needs it.
        _btnAddNumbers.SetVisible(false);

        var board = new SceneObject("BoardPlace", middle);
        board.Transform.Place(new(0.5f, 1), BoardWidth, BoardHeight, 0, -400);
        // The board comes before the two hints, which are added to the same parent and so are
        // drawn over its cells.
        _gameBoardManager = GameBoardManager.Build(board);
        (_diagonalPairHintShowAnimation, _diagonalPairHintHideAnimation) = BuildPairHint(board, "diagonal");
        (_lineByLineHintShowAnimation, _lineByLineHintHideAnimation) = BuildPairHint(board, "line-by-line");
    }

    /// <summary>
    /// Title and description start empty and are filled step by step. They share one parent, so a
    /// single animation shows or hides both.
    /// </summary>
    private void BuildStepInfo(SceneObject middle)
    {
        var info = new SceneObject("StepInfo", middle);
        info.Transform.Top(340);
        _currentStepTitle = Kit.Text(info, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        _currentStepTitle.Transform.Top(90, 20);
        _currentStepDescription = Kit.Paragraph(info, string.Empty, Kit.FontSize.Button);
        _currentStepDescription.Transform.Fill(40, 120, 40, 10);
        (_currentStepDescription.RichText, _currentStepDescription.VerticalAlign) = (true, VerticalAlign.Top);
        _currentStepInfoShowAnimation = Motions.Enter(info, info, 0.25f, 0.97f);
        _currentStepInfoHideAnimation = Motions.Fade(info, info, null, 0, Curve.EaseOut(0.12f));
    }

    /// <summary>A drawing that shows how a pair meets. It reaches a little over both sides of the board.</summary>
    private static (AbstractAnimation Show, AbstractAnimation Hide) BuildPairHint(SceneObject board, string picture)
    {
        var hint = new SceneObject(picture, board);
        // Reaches 160 * 0.6 = 96 beyond the board on the left and right, which makes the drawing
        // 800 + 192 = 992 wide.
        hint.Transform.Fill(-CellSize * 0.6f, 0, -CellSize * 0.6f);
        // Starts invisible, until the show animation raises the alpha to 1. It lets touches
        // through, as it lies over the board and would otherwise keep them from the cells.
        hint.Add<CanvasGroup>(static group => (group.Alpha, group.CatchesPointer) = (0, false));
        // The picture's name is also part of the resource path, so it has to match an image in the
        // Tutorial folder.
        hint.Add<Image>(image => (image.Sprite, image.CatchesPointer) = (Resources.Load<Sprite>($"Tutorial/{picture}"), false));
        return (Motions.Fade(hint, hint, null, 1, Curve.Ease(0.35f), 0.3f), Motions.Fade(hint, hint, null, 0, Curve.EaseOut(0.15f)));
    }

    private void BuildResult(SceneObject page)
    {
        var news = ResultParts.News(page, 50);
        // The column reckons with the slot's fixed size of 420 by 560. The light, 820 in size, can
        // therefore shine beyond it without pushing the title away.
        var prize = ResultParts.Slot(news, "Prize", 420, 560);
        Kit.Light(prize, 820, 0.2f);
        // Added after the light, so that the cup stands in front of it.
        Kit.Drawing(prize, "Images/Cup", 400);
        Kit.Text(news, StringId.TutorialCompletedTitle, Kit.FontSize.Score, FontFace.Bold);

        var buttons = ResultParts.Buttons(page);
        // Goes in before the restart button, which puts it on top as the main choice.
        _btnContinue = Kit.PrimaryButton(buttons, StringId.ContinueButton);
        _btnRestart = Kit.TextButton(buttons, StringId.RestartButton);
    }
}
