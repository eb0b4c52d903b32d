/*
 * Ends a game, offers its one revive and stores what the game leaves behind. FinishGame either
 * emits the revive offer and waits for SetReviveResult, or builds the result, marks the game as
 * over and stores it. A game still running is stored by RequestSaveGame and KeepProgress, which
 * both lead to SaveGame. These writes pass through StoreTogether, which puts the shared
 * bookkeeping fields back when the repository refuses, so that the same changes are tried again
 * later. Tournament scores are sent only after such a write has succeeded.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The end of a game, the one revive, and the traces a game leaves.</summary>
public sealed partial class GameModel
{
    private const int ReviveTimerDuration = 15;
    private const int FullProgress = 100;
    /// <summary>
    /// Both intervals are compared with differences of _gameTime, so they count time in the game.
    /// </summary>
    private const double StoreInterval = 2;
    private const double CloudStoreInterval = 15;

    /// <summary>
    /// Set as soon as the revive is offered, not when it is accepted, so a declined offer is not
    /// repeated in this game.
    /// </summary>
    private bool _isReviveUsed;
    private bool _waitingForReviveResult;

    /// <summary>A refused save stays stored until the player does something in the new game.</summary>
    private bool _keepsRefusedSave;

    /// <summary>
    /// Kept to recognise later whether the stored save is still the one this model wrote.
    /// </summary>
    private GameSave? _lastStoredSave;
    /// <summary>
    /// Cleared by SaveGame and set again when a store fails, so that KeepProgress tries once more.
    /// </summary>
    private bool _isChanged;
    private double _storedAt;

    /// <summary>What the statistics already know.</summary>
    private GameProgress _reported = null!;

    private ZandleTournament? _availableTournament;
    /// <summary>
    /// Reported points wait here until they are sent. While a request runs they move to
    /// _tournamentScoreInFlight, and a save holds the sum of both, so a restart during sending does
    /// not lose them.
    /// </summary>
    private int _unsentTournamentScore;
    private int _tournamentScoreInFlight;

    public void RequestSaveGame()
    {
        if (!CanSaveGame())
            return;

        StoreWithStatistics(SaveGame);
    }

    /// <summary>
    /// A refused revive ends the game through FinishGame, which then skips the offer. The waiting
    /// flag is cleared first, because CreateGameSave counts the revive as used only when no answer
    /// is awaited.
    /// </summary>
    public void SetReviveResult(bool success)
    {
        if (!_waitingForReviveResult)
        {
            Log.PublicWarning("IGameModel.SetReviveGameResult: not waiting for revive game result");
            return;
        }

        _waitingForReviveResult = false;
        if (!success)
        {
            FinishGame(reviveAvailable: false);
            return;
        }

        // One use brings the board back to life at once, the other is the player's.
        _addNumbersHintAccountant.Add(2);
        PerformUseAddNumbersHint();
    }

    public void RequestFinishGame(bool successfully)
    {
        if (!IsRunning)
        {
            Log.PublicWarning("IGameModel.RequestFinishGame: game is not running!");
            return;
        }

        // The score is raised before FinishGame, because the result, the progress and the
        // statistics are all computed from it there.
        if (successfully)
            ReachTarget();
        FinishGame(reviveAvailable: false);
    }

    /// <summary>
    /// Plays pairs until the game ends, a best score is set or a revive is offered. Without the
    /// last condition the loop would go on while the offer is unanswered.
    /// </summary>
    public void RequestAutoCompleteGame()
    {
        if (!IsRunning)
        {
            Log.PublicWarning("IGameModel.RequestAutoCompleteGame: Game is not running!");
            return;
        }

        // The loop picks pairs, and only the default mode turns two picks into a pair move.
        if (_gameMode != GameMode.Default)
            SetGameMode(GameMode.Default);

        do
        {
            if (_gameBoard.FindNumbersPairWithSum(Rules.TargetNumbersPairSum) is { Success: true, Numbers: var numbers })
            {
                _selectedNumbers.Clear();
                ConfirmNumberSelection(numbers.First!.Clone());
                ConfirmNumberSelection(numbers.Second!.Clone());
                MakeMove();
            }
            else
            {
                // Skips the undo step and the use counter that PerformUseAddNumbersHint adds,
                // since the player did not ask for this one.
                DuplicateBoardNumbers();
                _knownMoves.Clear();
            }

            HandleGameState();
        }
        while (IsRunning && !BestScoreWasSet && !_waitingForReviveResult);
    }

    /// <summary>A power cut costs no more than the last moments. What also goes to the cloud is stored less often.</summary>
    private void KeepProgress()
    {
        var interval = IsDailyChallengeGame ? CloudStoreInterval : StoreInterval;
        // With the interval of 2, a game stored at 10 is stored again from 12 on. SaveGame moves
        // _storedAt forward even if the repository then refuses the write, so the next attempt
        // comes after another full interval.
        if (!_isChanged || !IsRunning || Rules.IsPracticeGame || _gameTime - _storedAt < interval)
            return;

        // Another device that goes on with a day's game must not report again what this one will.
        if (IsDailyChallengeGame)
            StoreWithStatistics(SaveGame);
        else
            StoreTogether(SaveGame);
    }

    /// <summary>How much of the target is reached, from 1 to 100.</summary>
    private static int GetScoreProgress(int totalScore, int targetScore) =>
        (int)Math.Clamp(totalScore * (float)FullProgress / Math.Max(1, targetScore), 1, FullProgress);

    /// <summary>
    /// With reviveAvailable the game may only pause for the offer: nothing is stored and the state
    /// stays as it was. Otherwise the game is over for good.
    /// </summary>
    private void FinishGame(bool reviveAvailable)
    {
        if (CanReviveGame(reviveAvailable))
        {
            _isReviveUsed = true;
            _waitingForReviveResult = true;
            Emit(new GameReviveEvent(ReviveTimerDuration));
            return;
        }

        _gameResult = new(
            IsDailyChallengeGame,
            IsDailyChallengeGame && _gameScore >= DailyChallenge.TargetScore,
            Rules,
            DailyChallenge,
            _gameScore,
            Math.Max(_bestScore, _gameScore),
            IsBestScore,
            CreateGameSnapshot());
        // Must come before storing, because the statistics, the daily progress and the journey
        // save read this state to tell a finished game from a running one.
        _gameState = GameState.Over;

        StoreWithStatistics(SaveFinishedGame);
        CountFinishedGame();
        // Emitted after storing, since SaveJourneyGame has replaced _journeyGameSave by then. Out
        // of moves is reported only when HandleGameState ended the game short of its target; a
        // requested finish passes false.
        Emit(new GameOverEvent(_gameResult, _journeyGameSave, IsOutOfMoves: reviveAvailable && !IsTargetReached()));
    }

    /// <summary>
    /// A reached target rules the offer out. GamesUntilReviveAvailable must have dropped to 0,
    /// which CountFinishedGame brings about one finished game at a time.
    /// </summary>
    private bool CanReviveGame(bool reviveAvailable) =>
        reviveAvailable && !_isReviveUsed && !IsTargetReached() && _playerPrefsRepository.GamesUntilReviveAvailable < 1;

    /// <summary>
    /// A finished day is stored without a save to continue, a journey level keeps its last board,
    /// and an ordinary game leaves only its result. A practice game stores nothing but the hint
    /// balances.
    /// </summary>
    private void SaveFinishedGame()
    {
        SaveHintBalances();
        if (IsDailyChallengeGame)
            SaveDailyChallengeResult(save: null);
        else if (IsJourneyGame)
            SaveJourneyGame(CreateGameSave());
        else if (!Rules.IsPracticeGame)
            SaveGameResult();
    }

    private void CountFinishedGame()
    {
        var prefs = _playerPrefsRepository;
        prefs.GamesPlayed++;
        // The lower bound keeps the countdowns at 0, which means available, however many games
        // follow.
        prefs.GamesUntilUndoHintAvailable = Math.Max(0, prefs.GamesUntilUndoHintAvailable - 1);
        prefs.GamesUntilSwapHintAvailable = Math.Max(0, prefs.GamesUntilSwapHintAvailable - 1);
        prefs.GamesUntilReviveAvailable = Math.Max(0, prefs.GamesUntilReviveAvailable - 1);
    }

    /// <summary>
    /// Makes the game count as won: no crystals remain, and the score passes the target by one.
    /// With a target of 500, a score of 320 becomes 501, while 500 or more stays. In an ordinary
    /// game the best score is the target, and it has to be beaten, not just equalled.
    /// </summary>
    private void ReachTarget()
    {
        _crystals.Target?.TargetCrystals.ForEach(crystal => crystal.Count = 0);
        var target = IsDailyChallengeGame ? DailyChallenge.TargetScore : _bestScore;
        if (_crystals.Target is { IsScoreGame: true } journeyTarget)
            target = journeyTarget.TargetScore;
        if (target > _gameScore)
            _gameScore = target + 1;
    }

    /// <summary>
    /// Only a running game that is not practice can be saved. Both reasons are checked, so that
    /// each is logged.
    /// </summary>
    private bool CanSaveGame()
    {
        var isPractice = Rules.IsNone || Rules.IsPracticeGame;
        if (isPractice)
            Log.PublicWarning("Can't save a game because it's practice");

        if (IsRunning)
            return !isPractice;

        Log.PublicInfo("Can't save a game: game is not running");
        return false;
    }

    private void SaveGame()
    {
        (_isChanged, _storedAt) = (false, _gameTime);
        SaveHintBalances();
        StoreGame();
    }

    private void SaveHintBalances()
    {
        // Lightbulbs belong to a wallet that can refuse the change, so they take their own way.
        // The balance for adding numbers is missing here because it belongs to the game and is
        // part of its save.
        SaveLightbulbsBalance();
        _playerPrefsRepository.UndoHintsCount = _undoHintAccountant.Balance;
        _playerPrefsRepository.BombHintsCount = _bombHintAccountant.Balance;
        _playerPrefsRepository.SwapHintsCount = _swapHintAccountant.Balance;
        _playerPrefsRepository.EraserHintsCount = _eraserHintAccountant.Balance;
    }

    private void StoreGame()
    {
        // DuplicateBoardNumbers and PerformMakeMove lift this flag, so the first move or added
        // numbers let the new game overwrite the old save.
        if (_keepsRefusedSave)
        {
            Log.PublicInfo("GameModel.SaveGame: nothing was played yet; the damaged save is kept");
            return;
        }

        _lastStoredSave = CreateGameSave();
        if (IsDailyChallengeGame)
            SaveDailyChallengeResult(_lastStoredSave);
        else if (IsJourneyGame)
            SaveJourneyGame(_lastStoredSave);
        else
            _gameRepository.SaveGame(_lastStoredSave);
    }

    /// <summary>
    /// Serves both as the stored save and as an undo step in _playerSteps. Reported is left out
    /// when it equals the current totals, so null means that nothing is waiting to be reported.
    /// </summary>
    private GameSave CreateGameSave() => new(
        GameSaveCheck.GameSaveSupportedVersion,
        CopyBoard(),
        _gameStage,
        _gameScore,
        _addNumbersHintAccountant.Balance,
        BestScoreWasSet,
        isReviveUsed: _isReviveUsed && !_waitingForReviveResult, // An offer cut off by a restart is made again.
        _successfulPairsSequenceLength,
        _unsentTournamentScore + _tournamentScoreInFlight,
        _gameTime,
        _removedRowsCount,
        _removedNumbersCount,
        _usedAddNumbersHintsCount,
        _usedLightbulbHintsCount)
    {
        BestScoreToBeat = _bestScoreToBeat,
        Reported = _reported == GetProgress() ? null : _reported,
    };

    private void SaveDailyChallengeResult(GameSave? save)
    {
        var progress = GetScoreProgress(_gameScore, DailyChallenge.TargetScore);
        // A lost day counts as 0, though the same score is kept as partial progress while the game
        // runs. At 60 percent a running game stores 60 and a finished one 0.
        if (_gameState == GameState.Over && progress != FullProgress)
            progress = 0;
        _gameRepository.SaveDailyChallengeResult(DailyChallenge.Day, progress, save);
    }

    /// <summary>
    /// Needs a loaded level and a crystal target, so callers check IsJourneyGame first.
    /// </summary>
    private void SaveJourneyGame(GameSave save)
    {
        var level = _journeyGameSave!;
        var target = _crystals.Target!;
        var crystals = level.StartTarget.GetJourneyCrystalsCount();
        // Crystals are measured by what has been collected since the start: with 10 at first and 4
        // left, 6 of 10 gives 60. Nothing collected gives 1, the lower bound of GetScoreProgress.
        var progress = target.Type switch
        {
            JourneyGameType.Score => GetScoreProgress(_gameScore, target.TargetScore),
            JourneyGameType.Crystals => GetScoreProgress(crystals - target.GetJourneyCrystalsCount(), crystals),
            _ => 0,
        };
        // The start target is carried over unchanged, as later progress is measured against it.
        // The current target is cloned, so that collecting more crystals does not alter this save.
        _journeyGameSave = new(
            level.LevelNumber,
            progress,
            _gameState == GameState.Over,
            level.IsLastLevel,
            level.StartTarget,
            target.Clone(),
            save,
            _crystals.CopyBoard());
        _journeyRepository.SaveGame(_journeyGameSave);
    }

    private void SaveGameResult()
    {
        // Sends the totals of the whole game, unlike ReportStatistics, which sends only the
        // difference since the last report.
        _gameRepository.SaveGameResult(GetProgress().ToStatistics(_gameScore, _gameStage, _gameState == GameState.Over));
        _gameRepository.DeleteGameSave();
    }

    private void SaveBestScore()
    {
        // Only a score above the stored best is written, so repeated calls at the same score do
        // nothing.
        if (!BestScoreWasSet || _bestScore >= _gameScore)
            return;

        _bestScore = _gameScore;
        _playerPrefsRepository.BestScore = _gameScore;
        StoreWithStatistics(() =>
        {
            if (CanSaveGame())
                SaveGame();
        });
    }

    /// <summary>
    /// Reports what happened since the last report. A game that stores itself remembers what was reported, so both are stored
    /// together: killed in between, it would be counted twice or not at all.
    /// </summary>
    private void StoreWithStatistics(Action store)
    {
        // Filled inside the store action and read after it, so that the tournament hears only of
        // statistics that were really stored.
        GameStatistics? statistics = null;
        var isStored = StoreTogether(() =>
        {
            statistics = ReportStatistics();
            store();
        });
        if (isStored && statistics is not null)
            SaveTournamentGameStatistics(statistics).Forget();
    }

    /// <returns>False when nothing was stored; then all of it waits for the next time.</returns>
    private bool StoreTogether(Action store)
    {
        // These values may change while the action runs. They are remembered here, because a
        // refused write must leave them as if nothing had been reported or taken by the wallet.
        var (reported, unsentTournamentScore, lightbulbs) = (_reported, _unsentTournamentScore, _lightbulbHintsCount);
        if (_gameRepository.StoreTogether(store) == OperationResult.Success)
            return true;

        (_reported, _unsentTournamentScore, _lightbulbHintsCount) = (reported, unsentTournamentScore, lightbulbs);
        // The action may have set this to 0 after the wallet took the change. With a balance of 7
        // and 10 known to the wallet, -3 is noted again.
        _playerPrefsRepository.UnsavedLightbulbs = _lightbulbHintAccountant.Balance - lightbulbs;
        _isChanged = true;
        return false;
    }

    /// <returns>What was reported; none when it could not be stored and is reported with the next.</returns>
    private GameStatistics? ReportStatistics()
    {
        // One snapshot serves for the difference and as the new reported state, so the next report
        // starts exactly where this one ended.
        var progress = GetProgress();
        var statistics = progress.Since(_reported).ToStatistics(_gameScore, _gameStage, _gameState == GameState.Over);
        if (_gameRepository.SaveGameStatistics(statistics) != OperationResult.Success)
            return null;

        _reported = progress;
        if (_availableTournament is not null)
            _unsentTournamentScore += statistics.GameScore;
        return statistics;
    }

    private async Task SaveTournamentGameStatistics(GameStatistics gameStatistics)
    {
        if (_availableTournament is not { } tournament)
            return;

        // Includes points left from failed attempts. With 40 pending and 25 new, 65 is sent and
        // the log shows both parts.
        var score = _unsentTournamentScore;
        Log.PublicInfo($"SaveTournamentGameStatistics: pending {score - gameStatistics.GameScore} + delta {gameStatistics.GameScore}");
        // Moved before the request starts, so that a report made meanwhile does not send the same
        // points twice.
        _unsentTournamentScore = 0;
        _tournamentScoreInFlight += score;
        try
        {
            await _tournamentsRepository.SaveTournamentGameStatistics(tournament.Id, gameStatistics with { GameScore = score });
        }
        catch (Exception exception)
        {
            Log.PublicWarning(exception);
            // The points go back to the unsent ones and are sent along with the next report.
            _tournamentScoreInFlight -= score;
            _unsentTournamentScore += score;
            return;
        }

        _tournamentScoreInFlight -= score;
        // The stored save still lists the points as pending and would have them sent again after a
        // restart, so it is rewritten. Once this model is disposed, another game may have taken
        // its place, and then the rewrite happens only if the save is still this one.
        if (CanSaveGame() && (!_isDisposed || IsLastSaveStillStored()))
            StoreGame();
    }

    /// <summary>Whether no other game has been stored since this one was.</summary>
    private bool IsLastSaveStillStored()
    {
        // Reads from the same place that StoreGame writes to for this kind of game.
        var stored = IsDailyChallengeGame ? _gameRepository.GetDailyChallengeGameSave(DailyChallenge.Day)
            : IsJourneyGame ? _journeyRepository.GetJourneyEvent()?.GameSave?.GameSave
            : _gameRepository.GetGameSave();
        // The pending tournament score is compared as well as the moment, so a save whose pending
        // points have changed since is left alone.
        return stored is not null
            && _lastStoredSave is { } last
            && stored.PendingTournamentDeltaGameScore == last.PendingTournamentDeltaGameScore
            && stored.IsSameMomentAs(last);
    }

    /// <summary>
    /// Totals since the start of the game. ReportStatistics subtracts the reported ones, and
    /// SaveGameResult uses them whole.
    /// </summary>
    private GameProgress GetProgress() => new(
        _gameScore,
        _gameStage,
        _removedRowsCount,
        _removedNumbersCount,
        _usedAddNumbersHintsCount,
        _usedLightbulbHintsCount,
        _gameTime);
}
