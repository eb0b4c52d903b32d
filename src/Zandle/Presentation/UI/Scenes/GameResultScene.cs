/*
 * Shows the result of a finished game and reports the player's choice to the presenter.
 * OnCreateScene attaches the view and passes on the game from the arguments; once the scene is
 * entered, the score counts up while the presenter carries on. SetFinalScore must come before that
 * count, as it stores the number that CountScore works towards. The routine in SetBoardNumbers
 * meets the count through _isScoreCounted.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>The end of a classic game: its score beside the best one, and what became of the board.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class GameResultScene
    : ResultScene<IGameResultContract.IGameResultPresenter, GameResultPresenter>, IGameResultContract.IGameResultView
{
    public const string Endpoint = "GameResult";

    private int _score;
    private bool _isScoreCounted;

    public void SetBoardColumnsConut(int columnsCount)
    {
        _gameBoardManager.SetColumnsCount(columnsCount);
        // The column count serves as the least number of rows too, so a short board still fills a
        // square: 9 columns give at least 9 rows.
        _gameBoardManager.SetMinRowsCount(columnsCount);
    }

    /// <summary>Ends once the score has counted up as well, so that nothing comes before it.</summary>
    public IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> gameBoard)
    {
        yield return _gameBoardManager.SetNumbers(gameBoard, withAudio: false);
        yield return new WaitUntil(() => _isScoreCounted);
    }

    public void SetFinalScore(int finalScore)
    {
        _score = finalScore;
        // Starts both score views at zero, so the full score is not seen before the count.
        ShowScore(0);
    }

    public void SetBestScore(int bestScore) => _bestScore.SetNumericText(bestScore);

    public void SetTitle(string title) => _title.Text = title;

    public void SetSectionFinalScoreVsBestScoreVisible(bool visible) => _sectionFinalScoreVsBestScore.SetActive(visible);

    public void SetSectionNewBestScoreVisible(bool visible) => _sectionNewBestScore.SetActive(visible);

    public void LaunchConfetti() => LaunchCompletionAnimation();

    public void OpenFreeHintsDialog() => Navigator.OpenFreeHintsDialog(this);

    protected override void BindView()
    {
        _gameBoardManager.Initialize(GameBoardCellView.Template);
        _btnStartGame.OnClickListener = _ => Presenter.OnBtnStartGameClick();
        _btnMainMenu.OnClickListener = _ => Presenter.OnBtnMainMenuClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        Presenter.AttachView(this);
        // Without a game in the arguments the presenter is attached but OnCreateView is left out.
        if (OpenSceneArgs.Read(Args) is { } data)
            Presenter.OnCreateView(data);
    }

    protected override void OnEnteredScene()
    {
        base.OnEnteredScene();
        StartRoutine(CountScore());
        Presenter.OnViewReady();
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnMainMenuClick();

    protected override void OnDestroyScene()
    {
        base.OnDestroyScene();
        Presenter.DetachView();
    }

    private IEnumerator CountScore()
    {
        yield return ResultParts.CountUp(ShowScore);
        // Raised only after the last step of the count; SetBoardNumbers waits for this and would
        // not end without it.
        _isScoreCounted = true;
    }

    private void ShowScore(float share)
    {
        // Rounded to a whole number: with a score of 1250, a share of 0.5 shows 625. Both sections
        // get it, whichever is visible.
        var score = (int)MathF.Round(_score * share);
        _finalScore.SetNumericText(score);
        _newBestScore.SetNumericText(score);
    }

    /// <summary>The game that has ended.</summary>
    public sealed class OpenSceneArgs(GameResultViewModel? data) : SceneArgs<GameResultViewModel>(data);
}
