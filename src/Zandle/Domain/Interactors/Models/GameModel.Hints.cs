/*
 * Handles the hints a player can use: adding numbers, the lightbulb, undo, and the bomb, swap and
 * eraser tools. Adding numbers, the lightbulb and undo act at once, while EnableHint only switches
 * the game mode and the next taps run the tool through MakeMove. A used-up balance can lead to an
 * ad request, and SetWatchAdForHintResult fills the balance when the ad was watched. Undo depends
 * on steps pushed to _playerSteps before the board changes. Hint balances live in accountants, and
 * the lightbulb balance is also settled with a wallet.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Add numbers, the lightbulb, undo, and the three tools that change what the next tap does.</summary>
public sealed partial class GameModel
{
    /// <summary>
    /// Whole saves taken before a change, the latest on top. StageUp empties the stack, so undo
    /// does not reach back into an earlier stage.
    /// </summary>
    private readonly Stack<GameSave> _playerSteps = new();

    /// <summary>
    /// The move the lightbulb last charged for. Showing the same move again is free.
    /// </summary>
    private FindNumbersPairResult? _activeAvailableMoveHint;
    /// <summary>
    /// Cells reached in each direction from the tapped one: a radius of 1 covers 3 by 3 cells, a
    /// radius of 2 covers 5 by 5.
    /// </summary>
    private int _bombHintRadius;
    /// <summary>
    /// This counter and the next go into saves and statistics. They count uses and are independent
    /// of the balances.
    /// </summary>
    private int _usedAddNumbersHintsCount;
    private int _usedLightbulbHintsCount;

    /// <summary>The lightbulb balance as the wallet knows it.</summary>
    private int _lightbulbHintsCount;

    /// <summary>
    /// Refuses when no use is left and, unlike the other hints, does not ask for an ad itself.
    /// </summary>
    public void UseAddNumbersHint()
    {
        if (!CanUse(_addNumbersHintAccountant))
        {
            Log.Message("IGameModel.UseAddNumbersHint: add numbers hints are over.");
            return;
        }

        PerformUseAddNumbersHint();
        // Adding numbers can end the game or bring up the revive offer through HandleGameState, so
        // play is checked again before an ad is requested.
        if (IsInPlay)
            _interstitalAdEmitter.Accept("interstitial_add_numbers_use");
    }

    /// <summary>
    /// Shows a pair if one exists. Without one nothing is charged, and the event tells the player
    /// to add numbers, with an explanation for those who have not yet learned it.
    /// </summary>
    public void UseLightbulbHint()
    {
        // Has to come before CanUse, which also accepts a balance that only an ad can fill.
        // Players with purchases skip the ad and are not charged later.
        if (RequestAdUnlessPurchased(_lightbulbHintAccountant, GameHintId.Lightbulb))
            return;

        if (!CanUse(_lightbulbHintAccountant))
        {
            Log.Message("IGameModel.UseLightbulbHint: lightbulb hint is unavailable.");
            return;
        }

        if (_knownMoves.Exist())
        {
            PerformUseLightbulbHint(_knownMoves.Next());
            return;
        }

        EmitLightbulbUsed(IsPlayerKnowsHowToUseAddNumbersHint
            ? UseLightbulbHintResult.NotifyUseAddNumbersHint
            : UseLightbulbHintResult.ShowHowToUseAddNumbersHint);
    }

    public void UseUndoHint()
    {
        if (RequestAdUnlessPurchased(_undoHintAccountant, GameHintId.Undo))
            return;

        if (!CanUse(_undoHintAccountant))
        {
            Log.Message("IGameModel.UseUndoHint: undo hint is unavailable.");
            return;
        }

        // Checked before anything is charged, so an attempt with no step to take back costs
        // nothing.
        if (_playerSteps.Count == 0)
        {
            Emit(new GameHasNothingToUndoEvent());
            return;
        }

        // A best score stays, even though the points that made it are taken back.
        SaveBestScore();

        // Score, stage, board and the balance for adding numbers go back to the step. Selection
        // and shown hint are dropped, because they may point at numbers that look different on the
        // restored board.
        var step = _playerSteps.Pop();
        _gameScore = step.GameScore;
        _gameStage = step.GameStage;
        _selectedNumbers.Clear();
        _hintedNumbers.Clear();
        _undoHintAccountant.Add(-1);
        // Returns a use spent on the undone step: with 5 uses before adding numbers and 4 after,
        // undo makes it 5 again.
        _addNumbersHintAccountant.SetBalance(step.AddNumbersHintCount);
        _gameBoard.SetNumbers(step.GameBoardNumbers);
        // Moves found on the later board no longer hold, and the event below asks whether a pair
        // exists on the restored one.
        _knownMoves.Clear();
        Emit(new PlayerUsedUndoHintEvent(CreateGameSnapshot(), _knownMoves.Exist()));
    }

    public void EnableHint(GameHintId hint)
    {
        // One tool at a time: the active one has to be disabled or used before another can start.
        if (_gameMode != GameMode.Default)
        {
            Log.Message($"IGameModel.EnableHint: can not enable hint '{hint}' because current game mode is '{_gameMode}'");
            return;
        }

        switch (hint)
        {
            case GameHintId.Eraser:
                EnableTool(hint, GameMode.Eraser, "IGameModel.EnableEraserHint: eraser hints are over.");
                break;
            case GameHintId.Bomb:
                EnableTool(hint, GameMode.Bomb, "IGameModel.EnableBombHint: bomb hints are over.");
                break;
            case GameHintId.Swap:
                EnableTool(hint, GameMode.Swap, "IGameModel.EnableSwapHint: swap hints are over.");
                break;
            default:
                Log.PublicWarning($"IGameModel.EnableHint: hint '{hint}' is not supported!");
                break;
        }
    }

    /// <summary>
    /// Ends only the mode that belongs to the given hint, so a late call for one tool does not
    /// switch off another.
    /// </summary>
    public void DisableHint(GameHintId hint)
    {
        if (GetGameModeForHint(hint) == _gameMode)
            SetGameMode(GameMode.Default);
        else
            Log.Message($"IGameModel.DisableHint: can not disable hint '{hint}' because current game mode is '{_gameMode}'");
    }

    /// <summary>
    /// Fills the balance and announces it, but does not start the hint; the player has to ask for
    /// it again. A failed ad changes nothing.
    /// </summary>
    public void SetWatchAdForHintResult(GameHintId hint, bool success)
    {
        if (!success)
        {
            Log.PublicInfo("IGameModel.SetWatchAdForHintResult: success is false");
            return;
        }

        WatchAdForHint? watchedFor = hint switch
        {
            GameHintId.Lightbulb => WatchAdForHint.Lightbulb,
            GameHintId.Bomb => WatchAdForHint.Bomb,
            GameHintId.Swap => WatchAdForHint.Swap,
            GameHintId.Undo => WatchAdForHint.Undo,
            GameHintId.Eraser => WatchAdForHint.Eraser,
            _ => null,
        };
        // The hint must be known to both mappings. Adding numbers is in neither and ends here with
        // a warning.
        if (watchedFor is null || GetAccountant(hint) is not { } accountant)
        {
            Log.PublicWarning($"IGameModel.FillHintBalanceByAds: hint '{hint}' is not supported!");
            return;
        }

        accountant.FillBalanceByAd();
        Emit(new PlayerWatchedAdEvent(watchedFor.Value, accountant.Clone()));
    }

    private static GameMode GetGameModeForHint(GameHintId hint)
    {
        switch (hint)
        {
            case GameHintId.Swap:
                return GameMode.Swap;
            case GameHintId.Bomb:
                return GameMode.Bomb;
            case GameHintId.Eraser:
                return GameMode.Eraser;
            default:
                Log.PublicWarning($"IGameModel.GetGameModeForHint: hint '{hint}' is not supported!");
                return GameMode.Default;
        }
    }

    private GameHintAccountant? GetAccountant(GameHintId hint) => hint switch
    {
        GameHintId.Lightbulb => _lightbulbHintAccountant,
        GameHintId.Undo => _undoHintAccountant,
        GameHintId.Bomb => _bombHintAccountant,
        GameHintId.Swap => _swapHintAccountant,
        GameHintId.Eraser => _eraserHintAccountant,
        _ => null,
    };

    /// <summary>
    /// Null in the default mode, which ToggleBoardCell treats like a tool without uses.
    /// </summary>
    private GameHintAccountant? GetActiveHintAccountant() => _gameMode switch
    {
        GameMode.Bomb => _bombHintAccountant,
        GameMode.Swap => _swapHintAccountant,
        GameMode.Eraser => _eraserHintAccountant,
        _ => null,
    };

    /// <summary>
    /// Also true when only an ad can provide the next use, so callers for which ads matter try
    /// RequestAd first.
    /// </summary>
    private bool CanUse(GameHintAccountant accountant) =>
        IsInPlay && accountant.Availability != GameHintAvailabilityState.Unavailable;

    /// <summary>Asks for an ad when the balance is used up. True when it did, and the hint has to wait.</summary>
    private bool RequestAd(GameHintAccountant accountant, GameHintId hint)
    {
        if (!IsInPlay || accountant.Availability != GameHintAvailabilityState.AvailableByAds)
            return false;

        var placement = hint switch
        {
            GameHintId.Lightbulb => "lightbulb_get",
            GameHintId.Undo => "undo_get",
            GameHintId.Swap => "swap_get",
            GameHintId.Bomb => "bomb_get",
            _ => "eraser_get",
        };
        // The answer does not come back here; SetWatchAdForHintResult takes it. The caller stops
        // when this method returns true.
        _requestAdForHintEmitter.Accept(RequestAdEventsArgs.ForPlacement(hint, placement));
        return true;
    }

    /// <summary>
    /// Used for the lightbulb and undo. The three tools call RequestAd directly, so a purchase does
    /// not spare their ad.
    /// </summary>
    private bool RequestAdUnlessPurchased(GameHintAccountant accountant, GameHintId hint) =>
        !_userHasActivePurchases.Get() && RequestAd(accountant, hint);

    /// <summary>
    /// Has to run before the board or score changes, otherwise undo would return to the changed
    /// state.
    /// </summary>
    private void SavePlayerStep() => _playerSteps.Push(CreateGameSave());

    /// <summary>
    /// Shared by the player's own use and an accepted revive. The step comes first, so that undo
    /// can take the added numbers away again.
    /// </summary>
    private void PerformUseAddNumbersHint()
    {
        SavePlayerStep();
        DuplicateBoardNumbers();
        _knownMoves.Clear();
        _usedAddNumbersHintsCount++;
        HandleGameState();
    }

    private void DuplicateBoardNumbers()
    {
        // Adding numbers counts as playing, so from here on the new game may replace the refused
        // save.
        _keepsRefusedSave = false;
        // Marks where the added numbers begin. With a length of 30 before, Skip(30) leaves only
        // the new ones, and only these can receive additional crystals.
        var oldLength = _gameBoard.Length;
        _gameBoard.DuplicateNumbers();
        _addNumbersHintAccountant.Add(-1);
        _crystals.PlaceAdditional([.. _gameBoard.GetNumbers().Skip(oldLength).Select(number => number.Id)]);
        Emit(new PlayerUsedAddNumbersHintEvent(
            CopyBoard(),
            _addNumbersHintAccountant.Clone(),
            _undoHintAccountant.Clone(),
            _crystals.CopyBoard()));
    }

    private void PerformUseLightbulbHint(FindNumbersPairResult move)
    {
        _selectedNumbers.Clear();
        // A copy, so that clearing the shown hint later does not empty the pair inside the known
        // move.
        _hintedNumbers = Copy(move.Numbers);
        // Compared by reference: the same move object again is neither charged nor counted, while
        // a new one costs a use. Players with purchases pay nothing, but the use still counts in
        // the statistics.
        if (!ReferenceEquals(move, _activeAvailableMoveHint))
        {
            if (!_userHasActivePurchases.Get())
                _lightbulbHintAccountant.Add(-1);
            _usedLightbulbHintsCount++;
            _activeAvailableMoveHint = move;
        }

        // Once the balance is used up the counter jumps to its limit. From then on the player
        // counts as knowing how to add numbers, and NotifyGameHasNoMorePairs stays silent.
        if (_lightbulbHintAccountant.Availability == GameHintAvailabilityState.AvailableByAds)
            _playerPrefsRepository.GameHasNoPairsNotificationCount = GameHasNoPairsNotificationCountLimit;
        EmitLightbulbUsed(UseLightbulbHintResult.HasPair);
    }

    private void EmitLightbulbUsed(UseLightbulbHintResult result) => Emit(new PlayerUsedLightbulbHintEvent(
        Copy(_hintedNumbers),
        Copy(_selectedNumbers),
        _lightbulbHintAccountant.Clone(),
        result));

    /// <summary>Until a wallet takes the change, it is kept on the device, also for the next game.</summary>
    private void SaveLightbulbsBalance()
    {
        // With 10 known to the wallet and a balance of 7 the change is -3. If the wallet takes it,
        // 7 becomes the new base and 0 is noted; if not, the base stays and -3 is noted.
        var delta = _lightbulbHintAccountant.Balance - _lightbulbHintsCount;
        if (delta != 0 && _walletsRepository.EditBalance(ZandleCurrencyId.Lightbulbs, delta) == OperationResult.Success)
        {
            _lightbulbHintsCount = _lightbulbHintAccountant.Balance;
            delta = 0;
        }

        // Writes only a changed value, as this runs with every save.
        if (_playerPrefsRepository.UnsavedLightbulbs != delta)
            _playerPrefsRepository.UnsavedLightbulbs = delta;
    }

    private void EnableTool(GameHintId hint, GameMode mode, string refusal)
    {
        var accountant = GetAccountant(hint)!;
        // Asked before CanUse, which would let a balance that needs an ad pass and start the tool
        // without one.
        if (RequestAd(accountant, hint))
            return;

        if (!CanUse(accountant))
        {
            Log.Message(refusal);
            return;
        }

        // A swap needs two live numbers. With fewer the mode would wait for a second tap that
        // cannot come, so the player is pointed to adding numbers instead.
        if (mode == GameMode.Swap && _gameBoard.GetLiveNumbers().Count < 2)
        {
            Log.Message("IGameModel.EnableSwapHint: can not enable SwapHint because there are less than two elements left on the playing field");
            Emit(new NotifyUseAddNumbersHintEvent());
            return;
        }

        // Enabling is free; the use is charged when the tool has worked on the board, so disabling
        // it before that costs nothing.
        SetGameMode(mode);
    }

    /// <summary>
    /// Returns false without charging when the tapped number is missing or dead, and the mode stays
    /// on.
    /// </summary>
    private bool TryUseBomb()
    {
        if (_selectedNumbers.First is not { IsDead: false, Position: var centre })
        {
            Log.Message("Unable to use BombHint: selected number is invalid.");
            return false;
        }

        var exploded = 0;
        // Walks the square around the tapped number. With a radius of 1 and the centre at row 4,
        // column 3, it covers rows 3 to 5 and columns 2 to 4. Cells without a live number are
        // passed over and earn nothing.
        for (var row = centre.Row - _bombHintRadius; row <= centre.Row + _bombHintRadius; row++)
        {
            for (var column = centre.Column - _bombHintRadius; column <= centre.Column + _bombHintRadius; column++)
            {
                if (_gameBoard.GetNumberByPosition(row, column) is not { IsDead: false } number)
                    continue;

                _gameBoard.SetNumberDead(number.Id, dead: true);
                exploded++;
            }
        }

        _removedNumbersCount += exploded;
        _bombHintAccountant.Add(-1);
        // Points grow with the numbers actually hit: with 6 live ones in reach, six times
        // ExplodedNumberPointsCount, plus any emptied rows.
        PerformMakeMove(_selectedNumbers, exploded * Rules.ExplodedNumberPointsCount);
        return true;
    }

    /// <summary>
    /// After the first tap only one number is selected, so this returns false and the mode waits
    /// for the second.
    /// </summary>
    private bool TrySwapNumbers()
    {
        if (_selectedNumbers is not { First: { IsDead: false } first, Second: { IsDead: false } second })
        {
            Log.Message("Unable to use SwapHint: must be selected two numbers or selected numbers are invalid.");
            return false;
        }

        _swapHintAccountant.Add(-1);
        SavePlayerStep();
        _gameBoard.UpdateNumber(first.Id, second.Number);
        _gameBoard.UpdateNumber(second.Id, first.Number);
        // Changed values make and break pairs, so the event must not answer from the moves found
        // before the swap.
        _knownMoves.Clear();
        Emit(new GameSwapBehaviourEvent(Copy(_selectedNumbers), _knownMoves.Exist()));
        PerformMakeMove(_selectedNumbers, pointsEarned: 0);
        return true;
    }

    private bool TryEraseNumber()
    {
        if (_selectedNumbers.First is not { IsDead: false } number)
        {
            Log.Message("Unable to use EraserHint: must be selected number or selected number is invalid.");
            return false;
        }

        _eraserHintAccountant.Add(-1);
        SavePlayerStep();
        _gameBoard.SetNumberDead(number.Id, dead: true);
        _removedNumbersCount++;
        // The erased number itself earns nothing, but a row it empties still scores in
        // PerformMakeMove.
        PerformMakeMove(_selectedNumbers, pointsEarned: 0);
        return true;
    }
}
