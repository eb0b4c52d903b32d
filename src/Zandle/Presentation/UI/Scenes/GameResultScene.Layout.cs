/*
 * Builds the parts of the result screen that belong to a classic game. Register passes BuildNews
 * and BuildButtons as callbacks to the Build that the scene inherits. The news holds a title, two
 * score sections and the final board. Both sections are built every time, and the presenter
 * chooses between them by switching them on or off.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class GameResultScene
{
    private const float BoardSize = 760;
    private const float ScoreSize = 168;

    private GameBoardManager _gameBoardManager = null!;
    private TextLabel _title = null!;
    private SceneObject _sectionFinalScoreVsBestScore = null!;
    private SceneObject _sectionNewBestScore = null!;
    private NumericTextView _finalScore = null!;
    private NumericTextView _bestScore = null!;
    private NumericTextView _newBestScore = null!;
    private AbstractButton _btnStartGame = null!;
    private AbstractButton _btnMainMenu = null!;

    public static void Register() => SceneRegistry.Register<GameResultScene>(static scene => scene.Build(44, scene.BuildNews, scene.BuildButtons));

    private void BuildNews(SceneObject news)
    {
        _title = Kit.Text(news, string.Empty, Kit.FontSize.Title, FontFace.Bold);
        _sectionFinalScoreVsBestScore = FinalScoreVsBestScore(news);
        _sectionNewBestScore = NewBestScore(news);

        var board = ResultParts.Slot(news, "FinalBoard", BoardSize, BoardSize);
        // The board is only there to look at, so it does not catch the pointer.
        board.Add<CanvasGroup>(static group => group.CatchesPointer = false);
        _gameBoardManager = GameBoardManager.Build(board);
    }

    private void BuildButtons(SceneObject buttons)
    {
        _btnStartGame = Kit.PrimaryButton(buttons, StringId.NewGameButton);
        _btnMainMenu = Kit.TextButton(buttons, StringId.MainMenuButton);
    }

    private SceneObject FinalScoreVsBestScore(SceneObject news)
    {
        var section = ResultParts.Slot(news, "FinalScoreVsBestScore", Kit.ContentWidth, 270);
        var score = new SceneObject("FinalScore", section);
        score.Transform.Top(180);
        _finalScore = NumericTextView.Build(score, FontFace.Bold, ScoreSize, Palette.Ink);

        var best = new SceneObject("BestScore", section);
        best.Transform.Bottom(64);
        best.Add<RowLayout>(static row => (row.Spacing, row.StretchAcross) = (16, false));
        Kit.Icon(best, "Images/StarGold", 52, Color.White);
        Kit.Text(best, StringId.BestScoreTitle, Kit.FontSize.Body, FontFace.Medium, Palette.MutedInk);
        _bestScore = NumericTextView.Build(best, FontFace.Bold, Kit.FontSize.Body, Palette.Ink);
        return section;
    }

    /// <summary>
    /// The cup takes 210 at the top and the score 170 at the bottom of 424, so 44 stays free
    /// between them. The score is a view of its own, and ShowScore keeps it equal to the one in the
    /// other section.
    /// </summary>
    private SceneObject NewBestScore(SceneObject news)
    {
        var section = ResultParts.Slot(news, "NewBestScore", Kit.ContentWidth, 424);
        var cup = new SceneObject("Cup", section);
        cup.Transform.Top(210);
        Kit.Light(cup, 460, 0.5f);
        Kit.Drawing(cup, "Images/Cup", 210);
        var score = new SceneObject("Score", section);
        score.Transform.Bottom(170);
        _newBestScore = NumericTextView.Build(score, FontFace.Bold, ScoreSize, Palette.Ink);
        return section;
    }
}
