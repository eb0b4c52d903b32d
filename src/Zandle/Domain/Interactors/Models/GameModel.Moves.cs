/*
 * Turns taps into moves, moves into points, and decides after each move how the game goes on.
 * ToggleBoardCell selects a number and calls MakeMove, which hands over to the pair move or to the
 * active tool. A completed move ends in PerformMakeMove, which clears rows, scores and emits the
 * event. HandleGameState must follow it, because only there is the game finished, moved to the
 * next stage or the player told that no pairs remain. The selection is shared by all modes and
 * emptied after each completed move.
 */
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>From a tap to points on the score, and on to the next stage.</summary>
public sealed partial class GameModel
{
    /// <summary>
    /// Also the value the lightbulb sets when its balance is used up, which ends these notices
    /// early.
    /// </summary>
    private const int GameHasNoPairsNotificationCountLimit = 5;

    /// <summary>
    /// Successful moves in a row. A blocked pair sets it back to 0.
    /// </summary>
    private int _successfulPairsSequenceLength;
    private int _removedRowsCount;
    private int _removedNumbersCount;
    /// <summary>
    /// Selection before the last tap, kept only when that tap did no more than pick; null means
    /// there is nothing to take back.
    /// </summary>
    private Pair<GameBoardNumber>? _selectionBeforePick;

    private bool IsPlayerKnowsHowToUseAddNumbersHint =>
        _playerPrefsRepository.GameHasNoPairsNotificationCount >= GameHasNoPairsNotificationCountLimit;

    public void ToggleBoardCell(int numberId)
    {
        var number = _gameBoard.GetNumberById(numberId);
        if (number is null or { IsDead: true } || !IsInPlay)
        {
            Log.PublicWarning($"IGameModel.ToggleBoardCell: not valid number {number}");
            return;
        }

        // Taken before the tap is applied, because ConfirmNumberSelection changes the selection.
        _selectionBeforePick = IsOnlyPick(numberId) ? Copy(_selectedNumbers) : null;
        ConfirmNumberSelection(number);
        if (!MakeMove())
            return;

        // A tool stays active only while it has uses of its own left; one that would need an ad
        // falls back to the default mode.
        if (GetActiveHintAccountant() is not { Availability: GameHintAvailabilityState.Available })
            SetGameMode(GameMode.Default);
        HandleGameState();
    }

    /// <summary>
    /// Tells whether a tap would only select. With a target sum of 10 and a 3 picked, a 5 merely
    /// replaces it and gives true, while a 7 or another 3 tries a pair and gives false. Bomb and
    /// eraser act on the first tap, a swap on the second.
    /// </summary>
    public bool IsOnlyPick(int numberId)
    {
        if (_gameMode is GameMode.Bomb or GameMode.Eraser)
            return false;
        if (_selectedNumbers.First is not { } picked || picked.Id == numberId)
            return true;
        return _gameMode == GameMode.Default
            && _gameBoard.GetNumberById(numberId) is { } number
            && !IsValidNumbersCombination(picked, number);
    }

    public void TakeBackPick()
    {
        if (_selectionBeforePick is not { } before || !IsInPlay)
            return;

        // Forgotten at once, so a second call has no effect; only the last pick can be taken back.
        _selectionBeforePick = null;
        _selectedNumbers.Clear();
        if (before.First is { } number)
            _selectedNumbers.Push(number);
        Emit(new PlayerToggleNumberEvent(Copy(_selectedNumbers)));
    }

    public void RequestAddGameScore(int delta)
    {
        if (!IsRunning)
        {
            Log.PublicWarning("IGameModel.RequestAddGameScore: game is not running!");
            return;
        }

        // The empty pair lets extra points take the same way as a move, so best score, events and
        // the target check are not bypassed.
        PerformMakeMove(Pair.Create<GameBoardNumber>(null, null), delta);
        HandleGameState();
    }

    /// <summary>
    /// Equal numbers match, and so do two that add up to the target: for 10, both 4 and 4 or 4 and
    /// 6.
    /// </summary>
    private bool IsValidNumbersCombination(GameBoardNumber first, GameBoardNumber second) =>
        first.Number == second.Number || first.Number + second.Number == Rules.TargetNumbersPairSum;

    private void ConfirmNumberSelection(GameBoardNumber number)
    {
        _selectedNumbers.Push(number);
        if (_gameMode != GameMode.Swap
            && _selectedNumbers is { First: { } first, Second: { } second }
            && !IsValidNumbersCombination(first, second))
        {
            // Two numbers that do not match are not treated as a mistake: the newer one becomes
            // the first pick. A swap may join any two, so it is exempt.
            _selectedNumbers.Clear();
            _selectedNumbers.Push(number);
        }

        Emit(new PlayerToggleNumberEvent(Copy(_selectedNumbers)));
    }

    /// <summary>
    /// True only when a move was completed; then the caller has to run HandleGameState.
    /// </summary>
    private bool MakeMove() => _gameMode switch
    {
        GameMode.Default => TryCompleteDefaultMove(),
        GameMode.Bomb => TryUseBomb(),
        GameMode.Swap => TrySwapNumbers(),
        GameMode.Eraser => TryEraseNumber(),
        _ => throw new NotImplementedException($"{_gameMode} is not supported!"),
    };

    private bool TryCompleteDefaultMove()
    {
        if (_selectedNumbers is not { First: { } first, Second: { } second })
        {
            Log.Info("GameModel.MakeMove: waiting for two numbers");
            return false;
        }

        // Matching values are not enough: the positions must also be connected on the board, and a
        // failed result names the numbers in between.
        var result = _gameBoard.FindNumbersPairWithSum(first.Position, second.Position, Rules.TargetNumbersPairSum);
        _selectedNumbers.Clear();
        if (!result.Success)
        {
            _successfulPairsSequenceLength = 0;
            Emit(new PlayerPickedWrongNumbersEvent(result.ObstructingNumbers.ConvertAll(number => number.Clone()), Copy(_selectedNumbers)));
            return false;
        }

        // The step has to hold both numbers alive, so it is saved before they are marked dead.
        SavePlayerStep();
        _gameBoard.SetNumberDead(first.Id, dead: true);
        _gameBoard.SetNumberDead(second.Id, dead: true);
        _removedNumbersCount += 2;
        PerformMakeMove(result.Numbers, CalculatePointsEarnedForMove(result));
        return true;
    }

    /// <summary>
    /// The distance is tested first, so the direction matters only for neighbours.
    /// </summary>
    private int CalculatePointsEarnedForMove(FindNumbersPairResult result) => result switch
    {
        { PairNeighbors: false } => Rules.ThirdScoreMultiplier,
        { PairDirection: PairDirectionVariant.OneByOne } => Rules.SecondScoreMultiplier,
        _ => Rules.FirstScoreMultiplier,
    };

    /// <summary>Clears the rows that a move has emptied, counts its points and announces it.</summary>
    private void PerformMakeMove(Pair<GameBoardNumber> combinationPair, int pointsEarned)
    {
        _keepsRefusedSave = false;
        // Callers pass _selectedNumbers itself, which is cleared below; without the copy the event
        // would carry an empty pair.
        combinationPair = Copy(combinationPair);
        var rowsRemoved = _gameBoard.RemoveDeadRows();
        var stageCompleted = _gameBoard.IsEmpty;
        // Read before the score rises, so that BeatBestScore is true only for the move that passes
        // the record.
        var hadNewBestScore = IsNewBestScore;
        // With 4 points for the move, 2 emptied rows and 10 per row, this gives 24.
        var points = pointsEarned + (rowsRemoved * Rules.RowScoreMultiplier);
        _gameScore += points;
        if (stageCompleted)
        {
            points += Rules.StageScoreMultiplier;
            // The bonus for unused hints goes into the score but not into points; the event
            // carries its rate separately.
            _gameScore += Rules.StageScoreMultiplier + (Rules.ScoreForRemainingAddHint * _addNumbersHintAccountant.Balance);
        }

        var collected = _crystals.Collect(combinationPair);
        _hintedNumbers.Clear();
        _selectedNumbers.Clear();
        if (stageCompleted)
            SetGameMode(GameMode.Default);

        // The moves known before this one may be gone, so that the event would promise a pair that is not there.
        _knownMoves.Clear();
        var completedMove = new PlayerCompletedMoveEvent(
            CreateGameSnapshot(),
            combinationPair,
            points,
            rowsRemoved,
            _successfulPairsSequenceLength,
            Rules.ScoreForRemainingAddHint,
            collected,
            stageCompleted,
            BeatBestScore: IsNewBestScore && !hadNewBestScore,
            _knownMoves.Exist());
        // Raised after the event was built, so the event tells how many successes came before this
        // move.
        _successfulPairsSequenceLength++;
        _removedRowsCount += rowsRemoved;
        Emit(completedMove);
        _knownMoves.Clear();
    }

    /// <summary>Looks whether the game goes on, and how.</summary>
    private void HandleGameState()
    {
        // Tested before the empty board, so a move that clears the board and reaches the target
        // ends the game and does not start a stage.
        if (IsTargetReached())
        {
            SetGameMode(GameMode.Default);
            FinishGame(reviveAvailable: true);
        }
        else if (_gameBoard.IsEmpty)
        {
            SetGameMode(GameMode.Default);
            StageUp();
        }
        else if (_gameBoard.FindNumbersPairWithSum(Rules.TargetNumbersPairSum).Success)
        {
            return;
        }
        else if (_addNumbersHintAccountant.Availability != GameHintAvailabilityState.Unavailable)
        {
            NotifyGameHasNoMorePairs();
        }
        else
        {
            // Reached when there is neither a pair nor a way to add numbers. FinishGame may still
            // offer the revive here.
            SetGameMode(GameMode.Default);
            FinishGame(reviveAvailable: true);
        }
    }

    private bool IsTargetReached() =>
        (IsDailyChallengeGame && _gameScore >= DailyChallenge.TargetScore)
        || _crystals.AreAllCollected
        || (_crystals.Target is { IsScoreGame: true } target && _gameScore >= target.TargetScore);

    private void NotifyGameHasNoMorePairs()
    {
        if (IsPlayerKnowsHowToUseAddNumbersHint)
        {
            Log.Info("IGameModel.NotifyGameHasNoMorePairs: Player already knows how to use AddNumbersHint");
            return;
        }

        Emit(new GameHasNoMorePairsEvent());
        // After 5 notices in total, kept across games in the preferences, the player is no longer
        // told.
        _playerPrefsRepository.GameHasNoPairsNotificationCount++;
    }

    private void StageUp()
    {
        // Hints, known moves and undo steps all refer to the cleared board and must not survive
        // into the new one.
        _activeAvailableMoveHint = null;
        _knownMoves.StartOver();
        _playerSteps.Clear();

        // Raised before dealing, because the start numbers depend on the stage.
        _gameStage++;
        if (_playerPrefsRepository.MaxCompletedStage < _gameStage)
            _playerPrefsRepository.MaxCompletedStage = _gameStage;

        _gameBoard.SetNumbers(_dealer.GetStartBoardNumbers(Rules, _gameStage));
        // Unused hints do not carry over; PerformMakeMove has already turned them into points.
        _addNumbersHintAccountant.SetBalance(Rules.AddNumbersHintCount);
        _crystals.PlaceStart();
        // Emitted last, so that the snapshot shows the new board, crystals and balance.
        Emit(new GameStageUpEvent(CreateGameSnapshot()));
    }
}
