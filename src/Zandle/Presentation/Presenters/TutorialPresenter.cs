/*
 * Turns the events of the tutorial model into calls on the view. Clicks go to the model, which
 * answers with events; HandleTutorialEvent wraps an event in an iterator and posts it to
 * _gameCoordinator, so that the waits and animations of one are over before the next begins.
 * AttachView connects model and screen, and DetachView drops both the subscriptions and the queue.
 * The tutorial ends in CloseView, where the configuration picks the next screen.
 */
using System.Collections;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Core;
using Kestrova.Core.Actions;
using Kestrova.Core.Flow;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Tutorial;
using Kestrova.Zandle.Domain.Interactors.Analytics;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.Mappers;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.Presenters.ITutorialContract;

namespace Kestrova.Zandle.Presentation.Presenters;

/// <summary>Plays what happens in the tutorial out on the screen, one event after another.</summary>
public sealed class TutorialPresenter : ITutorialPresenter
{
    private const int AskSkipTutorial = 1;

    /// <summary>After so many pairs the player has understood, and the coloured digits are enough.</summary>
    private const int DefaultBoardPointerHintIterations = 6;

    /// <summary>
    /// Step indexes count from 0, so index 2 is the step that StartStep shows as progress 3.
    /// </summary>
    private const int DiagonalPairHintStepIndex = 2;
    private const int LineByLineHintStepIndex = 3;
    private const float FirstStepPointerHintAnimationDelay = 0.3f;
    private const float OtherStepsPointerHintAnimationDelay = 2;
    private const float SubstepPointerHintAnimationDelay = 3;
    private const float ScoreDelay = 0.22f;

    private readonly IGameBoardNumberViewModelMapper _gameBoardNumberViewModelMapper;
    private readonly ITutorialModel _tutorialModel;
    private readonly ITutorialAnalytics _tutorialAnalytics;
    private readonly IZandleConfigRepository _configRepository;
    private readonly IZandleGameRepository _gameRepository;
    private readonly ActionThread _gameCoordinator;
    private readonly CompositeDisposable _disposables = [];

    private ITutorialView? _view;
    private int _startBoardPointerHintIterations;
    /// <summary>
    /// Set when Complete plays and kept through a restart, so from then on the close button leaves
    /// without asking.
    /// </summary>
    private bool _tutorialCompleted;

    public TutorialPresenter()
    {
        var application = IZandleApplication.Impl.Instance!;
        _gameBoardNumberViewModelMapper = application.GetPresentationMappersFactory().CreateGameBoardNumberViewModelMapper();
        _tutorialModel = application.GetInteractorsFactory().CreateTutorialModel();
        _tutorialAnalytics = application.GetAnalyticsFactory().CreateTutorialAnalytics();
        _configRepository = application.GetRepositoriesFactory().CreateConfigRepository();
        _gameRepository = application.GetRepositoriesFactory().CreateZandleGameRepository();
        _gameCoordinator = new(KSApplication.Handler!);
    }

    public void AttachView(ITutorialView view)
    {
        _view = view;
        _disposables.Add(
            _tutorialModel.OnTutorialEvent.Subscribe(_tutorialAnalytics.HandleTutorialEvent),
            _tutorialModel.OnTutorialEvent.Subscribe(HandleTutorialEvent));
    }

    /// <summary>
    /// Iterators already queued hold the view that was handed to Play, so clearing _view alone
    /// would not stop them; the coordinator has to be emptied too. The subscriptions are cleared,
    /// not disposed of with their container, which leaves it usable for another AttachView.
    /// </summary>
    public void DetachView()
    {
        _view = null;
        _disposables.Clear();
        _gameCoordinator.Clear();
    }

    public void OnCreateView() => _tutorialModel.Initialize();

    public void OnViewReady() => _tutorialModel.StartTutorial();

    public void OnGameBoardCellClick(int numberId) => _tutorialModel.TryToggleTutorialNumber(numberId);

    /// <summary>
    /// The button goes only if the model accepts the hint. StartStep brings it back for a step that
    /// asks for AddNumbers.
    /// </summary>
    public void OnBtnHintAddHumbersClick()
    {
        if (_tutorialModel.TryUseTutorialAddNumbersHint())
            _view?.SetBtnHintAddHumbersVisible(false);
    }

    public void OnBtnRestartClick() => _tutorialModel.StartTutorial();

    public void OnBtnContinueClick() => CloseView();

    public void OnBtnCloseClick()
    {
        if (_tutorialCompleted)
        {
            CloseView();
            return;
        }

        _view?.OpenMessageBox(MessageBoxDialogViewModel.CreateChoice(
            StringId.SkipTutorialTitle.ToText(),
            StringId.SkipTutorialMessage.ToText(),
            StringId.SkipButton.ToText(),
            StringId.ContinueButton.ToText(),
            AskSkipTutorial));
    }

    /// <summary>
    /// Does not close the view itself: that happens when the model reports a TutorialCompletedEvent
    /// with Skipped set.
    /// </summary>
    public void OnGameResultDialogAction(MessageBoxDialogResult result)
    {
        if (result is { IsPositive: true, RequestCode: AskSkipTutorial })
            _tutorialModel.SkipTutorial();
    }

    /// <summary>
    /// A skip closes at once, past whatever is still queued. Other events wait their turn, and
    /// without a view they are dropped.
    /// </summary>
    private void HandleTutorialEvent(TutorialEvent tutorialEvent)
    {
        if (tutorialEvent is TutorialCompletedEvent { Skipped: true })
            CloseView();
        else if (_view is { } view)
            _gameCoordinator.Post(IEnumeratorAction.Just(this, Play(view, tutorialEvent)));
    }

    /// <summary>
    /// Not an iterator itself, so the event type is matched as soon as the event arrives, and an
    /// unknown one throws there instead of during playback. The iterators it returns do their work
    /// later, when the coordinator steps through them.
    /// </summary>
    private IEnumerator Play(ITutorialView view, TutorialEvent tutorialEvent) => tutorialEvent switch
    {
        TutorialCreatedEvent created => Once(() =>
        {
            view.SetBoardColumnsCount(created.BoardColumnsCount);
            view.SetTutorialStepsCount(created.TotalSteps);
        }),
        TutorialStartedEvent started => Start(view, started),
        TutorialStepStartedEvent step => Once(() => StartStep(view, step)),
        TutorialSubstepStartedEvent substep => Once(() => StartSubstep(view, substep)),
        TutorialSubstepProgressChangedEvent progress => Once(() => view.SetSelectedNumbers(Map(progress.SelectedNumbers))),
        TutorialSubstepCompletedEvent substep => CompleteSubstep(view, substep),
        TutorialStepCompletedEvent step => CompleteStep(view, step),
        TutorialCompletedEvent => Complete(view),
        _ => throw new ArgumentException($"unknown event {tutorialEvent.EventId}", nameof(tutorialEvent)),
    };

    /// <summary>
    /// The yield break makes this an iterator, which holds the action back until the coordinator's
    /// first step; run at once, it would change the view ahead of animations still queued.
    /// </summary>
    private static IEnumerator Once(Action action)
    {
        action();
        yield break;
    }

    private IEnumerator Start(ITutorialView view, TutorialStartedEvent started)
    {
        _startBoardPointerHintIterations = DefaultBoardPointerHintIterations;
        yield return view.OpenTutorialGame();
        yield return view.SetBoardNumbers(Map(started.BoardNumbers), withAudio: false);
    }

    /// <summary>
    /// Sets the hints off as well as on, so that nothing carries over from the previous step. The
    /// numbers to point at come with StartSubstep.
    /// </summary>
    private static void StartStep(ITutorialView view, TutorialStepStartedEvent step)
    {
        view.SetTutorialStepData(step.Title, step.Description);
        view.SetTutorialProgress(step.Index + 1);
        view.SetHintedNumbers([], withAnimation: false, 0);
        view.SetSelectedNumbers([]);
        view.SetBtnHintAddHumbersVisible(step.RequestedAction == TutorialAction.AddNumbers);
        view.SetActiveDiagonalPairHint(step.Index == DiagonalPairHintStepIndex);
        view.SetActiveLineByLineHint(step.Index == LineByLineHintStepIndex);
    }

    private void StartSubstep(ITutorialView view, TutorialSubstepStartedEvent substep)
    {
        // The order of the arms matters: a later substep gets 3 whatever its step, the opening
        // substep of a later step gets 2, and the very first gets 0.3. Step 2 with substep 1 gives
        // 3; step 2 with substep 0 gives 2.
        var delay = (_tutorialModel.CurrentStepIndex, _tutorialModel.CurrentSubstepIndex) switch
        {
            (_, not 0) => SubstepPointerHintAnimationDelay,
            (not 0, _) => OtherStepsPointerHintAnimationDelay,
            _ => FirstStepPointerHintAnimationDelay,
        };
        // The value is compared before it is lowered: 6 down to 1 animate, so six substeps get the
        // pointer, and from the seventh on the numbers are hinted without it until Start refills
        // the count.
        view.SetHintedNumbers(Map(substep.HintedNumbers), _startBoardPointerHintIterations-- > 0, delay);
        view.SetSelectedNumbers([]);
    }

    private IEnumerator CompleteSubstep(ITutorialView view, TutorialSubstepCompletedEvent substep)
    {
        view.PlayScoreSfx();
        // Leaves the pair selected for 0.22 seconds after the sound starts, before the selection
        // and the board change.
        yield return new WaitSeconds(ScoreDelay);
        view.SetSelectedNumbers([]);
        view.SetActiveDiagonalPairHint(false);
        view.SetActiveLineByLineHint(false);
        if (substep.RowsRemoved)
            view.PlayBoardRemoveRowSfx();
        yield return view.SetBoardNumbers(Map(substep.BoardNumbers), withAudio: true);
    }

    private IEnumerator CompleteStep(ITutorialView view, TutorialStepCompletedEvent step)
    {
        if (step.CompltedAction == TutorialAction.AddNumbers)
            yield return view.PlayNumbersCopyAnimation();
        yield return view.SetBoardNumbers(Map(step.BoardNumbers), withAudio: true);
    }

    private IEnumerator Complete(ITutorialView view)
    {
        _tutorialCompleted = true;
        yield return view.OpenTutorialResult();
        // Waits until the result screen is open, then returns progress to 1, the value the step
        // with index 0 sets.
        view.SetTutorialProgress(1);
        view.SetTutorialStepData(string.Empty, string.Empty);
    }

    /// <summary>
    /// Common end for continuing, closing and skipping. The saved game opens as an ordinary one,
    /// without daily challenge properties.
    /// </summary>
    private void CloseView()
    {
        if (_configRepository.StartGameAfterTutorial())
            _view?.Close(new GameViewModel(_gameRepository.GetGameSave(), DailyChallengeGameProperties.None, null));
        else
            _view?.Close(new MainMenuViewModel(MainMenuPage.Home));
    }

    private List<GameBoardNumberViewModel> Map(Pair<GameBoardNumber> numbers) => numbers.ConvertAll(_gameBoardNumberViewModelMapper.Map);

    private List<GameBoardNumberViewModel> Map(List<GameBoardNumber> numbers) => numbers.ConvertAll(_gameBoardNumberViewModelMapper.Map);
}
