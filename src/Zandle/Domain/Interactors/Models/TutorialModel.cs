/*
 * Leads the player through scripted steps on a small board and reports each advance as an event.
 * Initialize loads the steps once and has to come before StartTutorial, which resets the position
 * and the board. A step is either a list of substeps, each a pair of digits to pick, or a single
 * action such as adding numbers. The second pick completes a substep, the last substep its step,
 * and the last step the tutorial. Events carry copies, so later moves don't alter what a
 * subscriber has received.
 */
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Tutorial;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <inheritdoc />
public sealed class TutorialModel(IZandleTutorialRepository tutorialRepository, IZandlePlayerPrefsRepository playerPrefsRepository) : ITutorialModel
{
    private readonly EventsSource<TutorialEvent> _events = new();
    private readonly List<TutorialStep> _steps = [];
    private readonly GameBoard _board = new(
        new HorizontalNumbersPairFinder(), new VerticalNumbersPairFinder(), new DiagonalNumbersPairFinder(), new OneByOneNumbersPairFinder());

    /// <summary>
    /// The picks of the current substep. It has to be emptied between substeps, because a full pair
    /// is what completes one.
    /// </summary>
    private readonly Pair<GameBoardNumber> _selectedNumbers = new();
    private bool _isInitialized;

    public int CurrentStepIndex { get; private set; }

    public int CurrentSubstepIndex { get; private set; }

    public ISource<TutorialEvent> OnTutorialEvent => _events;

    private TutorialStep CurrentStep => _steps[CurrentStepIndex];

    public void Initialize()
    {
        if (_isInitialized)
        {
            Log.PublicWarning("ITutorialModel.Initialize: model already initialzed!");
            return;
        }

        // Set before loading, so a second call can't append the steps again and double the
        // tutorial.
        _isInitialized = true;
        _steps.AddRange(tutorialRepository.GetTutorialSteps());
        _board.SetColumnsCount(tutorialRepository.GetTutorialBoardColumnsCount());
        _events.Accept(new TutorialCreatedEvent(_board.ColumnsCount, _steps.Count));
    }

    public void StartTutorial()
    {
        (CurrentStepIndex, CurrentSubstepIndex) = (0, 0);
        _board.SetNumbers(tutorialRepository.GetTutorialBoardNumbers());
        _selectedNumbers.Clear();
        _events.Accept(new TutorialStartedEvent(CopyBoard()));
        StartStep();
    }

    /// <summary>
    /// Reads no step, so it works at any point and leaves the indices where they are.
    /// </summary>
    public void SkipTutorial() => CompleteTutorial(skipped: true);

    public void TryToggleTutorialNumber(int numberId)
    {
        // Digits that are unknown or already dead are turned down first, and CurrentStep is only
        // looked at for a live one.
        if (_board.GetNumberById(numberId) is not { IsDead: false } number || CurrentStep.Action != TutorialAction.PickNumbers)
        {
            Log.Warning($"ITutorialModel.ToggleTutorialNumber: not valid number {numberId}; {(_steps.Count > 0 ? CurrentStep.Action : null)}");
            return;
        }

        var isSelected = _selectedNumbers.Contains(number);
        // A picked digit can't be picked again or let go of, so a full pair always holds two
        // different cells. Either of the two may come first.
        if (isSelected || !CurrentStep.Substeps[CurrentSubstepIndex].NumbersPosition.Contains(number.Position))
        {
            Log.Warning($"ITutorialModel.ToggleTutorialNumber: number {number} is not registered in substeps or number already selected - {isSelected}?");
            return;
        }

        _selectedNumbers.Push(number);
        // Sends a clone, since the pair itself is cleared as soon as the substep completes.
        _events.Accept(new TutorialSubstepProgressChangedEvent(Pair.Clone(_selectedNumbers)));
        // The digits' sum isn't checked: being in the scripted positions is enough.
        if (_selectedNumbers.IsFull)
            CompleteSubstep();
    }

    public bool TryUseTutorialAddNumbersHint()
    {
        if (CurrentStep.Action != TutorialAction.AddNumbers)
        {
            Log.PublicWarning($"ITutorialModel.TryUseTutorialAddNumbersHint: current step is waiting for action {CurrentStep.Action}");
            return false;
        }

        // Has to happen before CompleteStep, whose event carries the board with the added digits.
        _board.DuplicateNumbers();
        CompleteStep();
        return true;
    }

    private void StartStep()
    {
        var step = CurrentStep;
        _events.Accept(new TutorialStepStartedEvent(step.Title, step.Description, CurrentStepIndex, step.Action));
        // Without substeps the step simply waits for its action, as TryUseTutorialAddNumbersHint
        // does for AddNumbers.
        if (step.Substeps.Count > 0)
            StartSubstep();
    }

    private void StartSubstep()
    {
        // Rows that were cleared earlier have moved the digits, so their places are looked up only now.
        var positions = CurrentStep.Substeps[CurrentSubstepIndex].NumbersPosition;
        _events.Accept(new TutorialSubstepStartedEvent(
            Pair.Create(_board.GetNumberByPosition(positions.First!), _board.GetNumberByPosition(positions.Second!))));
    }

    private void CompleteSubstep()
    {
        // Both digits have to be dead before the rows are removed, or a row emptied by this very
        // pair would stay. They are addressed by id, which the selection still holds.
        _board.SetNumberDead(_selectedNumbers.First!.Id, dead: true);
        _board.SetNumberDead(_selectedNumbers.Second!.Id, dead: true);
        var removedRows = _board.RemoveDeadRows();
        // Cleared before the event and the next substep, so that the next pick starts an empty
        // pair.
        _selectedNumbers.Clear();
        _events.Accept(new TutorialSubstepCompletedEvent(CopyBoard(), removedRows > 0));

        // With three substeps, index 2 is the last, as 2 + 1 equals the count.
        if (CurrentSubstepIndex + 1 == CurrentStep.Substeps.Count)
        {
            CompleteStep();
            return;
        }

        CurrentSubstepIndex++;
        StartSubstep();
    }

    private void CompleteStep()
    {
        // Raised before the index moves on, so it names the step that was completed.
        _events.Accept(new TutorialStepCompletedEvent(CopyBoard(), CurrentStep.Action, CurrentStepIndex, _steps.Count));
        if (CurrentStepIndex + 1 == _steps.Count)
        {
            CompleteTutorial(skipped: false);
            return;
        }

        (CurrentStepIndex, CurrentSubstepIndex) = (CurrentStepIndex + 1, 0);
        StartStep();
    }

    private void CompleteTutorial(bool skipped)
    {
        // Skipping and finishing both count as completed. The flag is stored before the event, so
        // a subscriber who reads it then already finds it set.
        playerPrefsRepository.TutorialCompleted = true;
        _events.Accept(new TutorialCompletedEvent(skipped, CurrentStepIndex, _steps.Count));
    }

    /// <summary>
    /// Clones each digit as well as the list, because the board goes on changing its own digits
    /// when they die or move.
    /// </summary>
    private List<GameBoardNumber> CopyBoard() => _board.GetNumbers().ConvertAll(number => number.Clone());
}
