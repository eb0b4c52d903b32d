/*
 * Shows the tutorial and leaves the decisions to its presenter. BindView and the back button pass
 * clicks to the presenter, which drives the scene through the public methods here. OnCreateScene
 * attaches the view, OnStartScene reports it ready and OnExitScene detaches it. Two routines move
 * the pointing hands, one over the board and one over the add-numbers button, and each is stopped
 * by its setter before a new one starts. The hands on the board live in a list shared by
 * SetHintedNumbers, SetSelectedNumbers and PointAtNumbers.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.Presenters;
using Kestrova.Zandle.Presentation.UI.Scenes.Core;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>A player's first minute: a small board on which hands show the pairs.</summary>
[SceneAttributes(Endpoint)]
public sealed partial class TutorialScene : ZandleScene<ITutorialContract.ITutorialPresenter, TutorialPresenter>, ITutorialContract.ITutorialView
{
    public const string Endpoint = "Tutorial";

    private const int MinRowsCount = 3;
    private const float SfxDelay = 0.06f;
    private const float PointerStay = 1;
    private const float PointerPause = 2;

    /// <summary>After that many seconds nobody is taken to be there, and the hand rests until somebody is.</summary>
    private const double LongestThought = 20;

    /// <summary>
    /// One hand for each hinted number that has a cell. A hand whose object is inactive counts as
    /// picked, and PointAtNumbers takes it out when its next round begins.
    /// </summary>
    private readonly List<PointerView> _boardPointers = [];
    private Routine? _boardPointersRoutine;
    private Routine? _buttonPointerRoutine;
    private PointerView? _btnHintAddNumberPointer;

    public IEnumerator OpenTutorialGame()
    {
        // Each yield waits for its step, so the result is gone before the board appears. The close
        // button is shown without being waited for.
        yield return _tutorialResult.SetVisible(false);
        yield return _tutorialGame.SetVisible(true);
        _btnClose.SetVisible(true);
    }

    public IEnumerator OpenTutorialResult()
    {
        yield return _tutorialGame.SetVisible(false);
        yield return _tutorialResult.SetVisible(true);
        // Sound and confetti come after both yields, so they start once the result has been shown.
        GetAudio()?.PlayWinSfx();
        _confetti.SetActive(true);
    }

    public void SetBoardColumnsCount(int columnsCount)
    {
        _gameBoardManager.SetColumnsCount(columnsCount);
        _gameBoardManager.SetMinRowsCount(MinRowsCount);
    }

    public IEnumerator SetBoardNumbers(List<GameBoardNumberViewModel> numbers, bool withAudio) => _gameBoardManager.SetNumbers(numbers, withAudio);

    public IEnumerator PlayNumbersObstrutionAnimation(List<GameBoardNumberViewModel> numbers) =>
        _gameBoardManager.PlayNumbersObstrutionAnimation(numbers);

    public IEnumerator PlayNumbersCopyAnimation() => _gameBoardManager.PlayNumbersCopyAnimation();

    public void PlayScoreSfx() => PostDelay(
        () =>
        {
            GetAudio()?.SetScoreSfxPitch(1);
            GetAudio()?.PlayScoreSfx();
        },
        SfxDelay);

    public void PlayBoardRemoveRowSfx() => PostDelay(() => GetAudio()?.PlayBoardRemoveRowSfx(), SfxDelay);

    public void SetSelectedNumbers(List<GameBoardNumberViewModel> numbers)
    {
        _gameBoardManager.SetSelectedNumbers(numbers);
        // The hand is only switched off here, because PointAtNumbers may be in the middle of a
        // round with it and does the destroying itself. A number without a hand is passed over.
        foreach (var number in numbers)
            _boardPointers.Find(pointer => pointer.Id == number.Id)?.Object.SetActive(false);
    }

    public void SetHintedNumbers(List<GameBoardNumberViewModel> numbers, bool withAnimation, float animationDelay)
    {
        _gameBoardManager.SetHintedNumbers(numbers);
        // The routine has to stop before its hands are destroyed, or it would go on with them.
        // Without animation the numbers are still marked as hinted, but the old hands go and no
        // new ones come.
        _boardPointersRoutine?.Stop();
        _boardPointers.ForEach(static pointer => pointer.Destroy());
        _boardPointers.Clear();
        if (withAnimation)
            _boardPointersRoutine = StartRoutine(PointAtNumbers(numbers, animationDelay));
    }

    public void SetBtnHintAddHumbersVisible(bool visible)
    {
        // Goes first, because PointAtButton loops only while the object of the button is active.
        _btnAddNumbers.SetVisible(visible);
        _buttonPointerRoutine?.Stop();
        _btnHintAddNumberPointer?.SetVisible(false);
        // The stopped routine may have been cut off inside Point, before Hide was reached, so the
        // hand is switched off here. It is kept for the next time.
        _btnHintAddNumberPointer?.Object.SetActive(false);
        if (visible)
            _buttonPointerRoutine = StartRoutine(PointAtButton());
    }

    public void SetTutorialStepsCount(int stepsCount) => _stepperBarView.SetStepsCount(stepsCount);

    public void SetTutorialProgress(int progress) => _stepperBarView.SetProgress(progress);

    /// <summary>
    /// The text changes in the callback of the hide animation, so that the old step is not
    /// rewritten while it can be read. With both texts empty the panel just stays hidden; one text
    /// is enough to show it again.
    /// </summary>
    public void SetTutorialStepData(string title, string description) => _currentStepInfoHideAnimation.Play(() =>
    {
        if (title.Length == 0 && description.Length == 0)
            return;
        (_currentStepTitle.Text, _currentStepDescription.Text) = (title, description);
        _currentStepInfoShowAnimation.Play();
    });

    public void SetActiveDiagonalPairHint(bool active) => (active ? _diagonalPairHintShowAnimation : _diagonalPairHintHideAnimation).Play();

    public void SetActiveLineByLineHint(bool active) => (active ? _lineByLineHintShowAnimation : _lineByLineHintHideAnimation).Play();

    public void OpenMessageBox(MessageBoxDialogViewModel messageBox) => Navigator.OpenMessageBoxDialog(this, messageBox);

    public void Close(MainMenuViewModel mainMenu)
    {
        // As a dialog the scene only closes and the model goes unused; otherwise it has to
        // navigate to the menu itself.
        if (Node.IsDialog)
            CloseScene();
        else
            Navigator.OpenMainMenu(mainMenu);
    }

    public void Close(GameViewModel game)
    {
        if (Node.IsDialog)
            CloseScene();
        else
            Navigator.OpenGame(game, InterstitialAdViewModel.None);
    }

    protected override void BindView()
    {
        _gameBoardManager.Initialize(_gameBoardCellViewRef);
        _gameBoardManager.OnCellClickListener = (_, cell) => Presenter.OnGameBoardCellClick(cell.Id);
        _btnAddNumbers.OnClickListener = _ => Presenter.OnBtnHintAddHumbersClick();
        _btnClose.OnClickListener = _ => Presenter.OnBtnCloseClick();
        _btnRestart.OnClickListener = _ => Presenter.OnBtnRestartClick();
        _btnContinue.OnClickListener = _ => Presenter.OnBtnContinueClick();
    }

    protected override void OnCreateScene()
    {
        base.OnCreateScene();
        _regualarBackground.SetActive(!Node.IsDialog);
        _dialogBackground.SetActive(Node.IsDialog);
        // The presenter needs its view before OnCreateView, as it may call back from there.
        Presenter.AttachView(this);
        Presenter.OnCreateView();
    }

    protected override void OnStartScene()
    {
        base.OnStartScene();
        Presenter.OnViewReady();
    }

    protected override void OnExitScene()
    {
        base.OnExitScene();
        Presenter.DetachView();
    }

    protected override void OnDialogResult(SceneController dialog)
    {
        base.OnDialogResult(dialog);
        // Results of other kinds of dialog do not reach the presenter.
        if (dialog is MessageBoxDialogScene messageBox)
            Presenter.OnGameResultDialogAction(messageBox.Result);
    }

    protected override void OnBackButtonPressed() => Presenter.OnBtnCloseClick();

    /// <summary>
    /// Places a hand on each number, waits for the delay and then lets the hands point in turn,
    /// round after round, until the last one has been picked or SetHintedNumbers stops the routine.
    /// </summary>
    private IEnumerator PointAtNumbers(List<GameBoardNumberViewModel> numbers, float delay)
    {
        foreach (var number in numbers)
        {
            if (_gameBoardManager.GetCellView(number) is not { } cell)
                continue;
            var pointer = CreatePointer(cell.Transform);
            pointer.Id = number.Id;
            _boardPointers.Add(pointer);
        }

        yield return new WaitSeconds(delay);
        while (true)
        {
            // FindAll returns a list of its own, so removing from the field inside the loop is
            // allowed.
            foreach (var picked in _boardPointers.FindAll(static pointer => !pointer.Object.IsActive))
            {
                picked.Destroy();
                _boardPointers.Remove(picked);
            }

            if (_boardPointers.Count == 0)
                yield break;
            // Walks a copy, since the loop lasts many frames and the field can change meanwhile.
            // With two hands a round takes 2 × 1 s of staying and 2 s of pause, plus the time to
            // show and hide each.
            foreach (var pointer in _boardPointers.ToArray())
                yield return Point(pointer);
            yield return new WaitSeconds(PointerPause);
            yield return new WaitUntil(static () => Input.QuietSeconds < LongestThought);
        }
    }

    private IEnumerator PointAtButton()
    {
        // Created on first use and then reused, unlike the hands on the board, which are made anew
        // for each hint.
        _btnHintAddNumberPointer ??= CreatePointer(_btnAddNumbers.Transform);
        _btnHintAddNumberPointer.Object.SetActive(true);
        while (_btnAddNumbers.Object.IsActive)
        {
            yield return new WaitSeconds(PointerStay);
            yield return Point(_btnHintAddNumberPointer);
            yield return new WaitSeconds(PointerPause);
            yield return new WaitUntil(static () => Input.QuietSeconds < LongestThought);
        }
    }

    private static IEnumerator Point(PointerView pointer)
    {
        yield return pointer.Show();
        yield return new WaitSeconds(PointerStay);
        yield return pointer.Hide();
    }

    /// <summary>
    /// The hand becomes a child of the board's parent, which must exist, and not of its target. Its
    /// place is read once from the centre of the target, so a target that moves later leaves it
    /// behind.
    /// </summary>
    private PointerView CreatePointer(Transform target)
    {
        var pointer = _pointerViewRef.Create(_gameBoardManager.Object.Parent!);
        pointer.Transform.WorldPosition = new(target.WorldRect.Center, 0);
        return pointer;
    }
}
