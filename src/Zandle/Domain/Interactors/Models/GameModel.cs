/*
 * Sets up one game, new or restored, and holds the state that play works on. Initialize checks the
 * save, then InitializeGame fills counters, hints, board and crystals and emits GameCreatedEvent;
 * StartGame moves the state to Running afterwards. Meanwhile LoadPlayer brings the best score,
 * wallets and tournament, first from local and then from remote data, and corrects what the game
 * opened with. The number in _playerLoad tells answers for the current player from late ones.
 * Listeners receive clones through Emit and CreateGameSnapshot, so what they hold stays apart from
 * the live board.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The running game: applies the rules to the board and announces every change. This file sets a game up.</summary>
public sealed partial class GameModel : IGameModel
{
    /// <summary>
    /// The bomb is filled by this count, while the other hints that ads can fill take
    /// Rules.HintsCountForAds.
    /// </summary>
    private const int BombAdFillCount = 1;
    /// <summary>
    /// The comparison is strict, so in a first session the player counts as engaged from stage 3
    /// on.
    /// </summary>
    private const int EngagedStage = 2;

    private readonly INimbalUsersRepository<ZandleUser> _usersRepository;
    private readonly IZandlePlayerPrefsRepository _playerPrefsRepository;
    private readonly IZandleGameRepository _gameRepository;
    private readonly IZandleConfigRepository _configRepository;
    private readonly IZandleTournamentsRepository _tournamentsRepository;
    private readonly ISessionDataRepository _sessionDataRepository;
    private readonly IPurchasesRepository _purchasesRepository;
    private readonly IZandleWalletsRepository _walletsRepository;
    private readonly IGetUserSubscriptionStatusFunction _getUserSubscriptionStatusFunction;
    private readonly IJourneyRepository _journeyRepository;
    private readonly INimbalAuthRepository<ZandleUser> _authRepository;

    private readonly BehaviorProperty<bool> _bannerVisibility = new(false);
    private readonly BehaviorProperty<bool> _userHasActivePurchases = new(false);
    /// <summary>
    /// Stays None until InitializeGame sets it, which is how StartGame tells that there is no game
    /// yet.
    /// </summary>
    private readonly BehaviorProperty<GameProperties> _gameProperties = new(Entities.GameProperties.None);
    private readonly BehaviorProperty<DailyChallengeGameProperties> _dailyChallengeGameProperties =
        new(Entities.Game.DailyChallengeGameProperties.None);

    private readonly EventsSource<GameEvent> _gameEventsEmitter = new();
    private readonly EventsSource<RequestAdEventsArgs> _requestAdForHintEmitter = new();
    private readonly EventsSource<string> _interstitalAdEmitter = new();
    private readonly EventsSource _playerLeftEmitter = new();
    private readonly CompositeDisposable _disposables = new();

    private readonly GameBoard _gameBoard = new(
        new HorizontalNumbersPairFinder(),
        new VerticalNumbersPairFinder(),
        new DiagonalNumbersPairFinder(),
        new OneByOneNumbersPairFinder());

    private readonly StartBoardDealer _dealer;
    /// <summary>
    /// Works on the same GameBoard instance as _crystals, so a game refills _gameBoard and must not
    /// put another board in its place.
    /// </summary>
    private readonly KnownMoves _knownMoves;
    private readonly BoardCrystals _crystals;

    /// <summary>
    /// Starts as Unavailable and gets no ad fill count in InitializeHints, unlike the five
    /// accountants below.
    /// </summary>
    private readonly GameHintAccountant _addNumbersHintAccountant = new(GameHintAvailabilityState.Unavailable);
    private readonly GameHintAccountant _lightbulbHintAccountant = new(GameHintAvailabilityState.AvailableByAds);
    private readonly GameHintAccountant _undoHintAccountant = new(GameHintAvailabilityState.AvailableByAds);
    private readonly GameHintAccountant _bombHintAccountant = new(GameHintAvailabilityState.AvailableByAds);
    private readonly GameHintAccountant _swapHintAccountant = new(GameHintAvailabilityState.AvailableByAds);
    private readonly GameHintAccountant _eraserHintAccountant = new(GameHintAvailabilityState.AvailableByAds);

    private readonly Pair<GameBoardNumber> _selectedNumbers = new();
    private Pair<GameBoardNumber> _hintedNumbers = new();

    /// <summary>
    /// Null in a game that is not a journey level; IsJourneyGame rests on this.
    /// </summary>
    private JourneyGameSave? _journeyGameSave;
    /// <summary>
    /// True only when a save passed its check, so a game begun after a refused save counts as new.
    /// </summary>
    private bool _restoredGame;
    private GameState _gameState;
    private GameMode _gameMode;
    private GameResult _gameResult = GameResult.None;
    /// <summary>
    /// The best score known now, which a loaded user can replace; _bestScoreToBeat is the one this
    /// game is measured against.
    /// </summary>
    private int _bestScore;

    /// <summary>The best score as it was before this game; 0 when there was none.</summary>
    private int _bestScoreToBeat;

    private int _gameStage;
    private int _gameScore;
    private double _gameTime;
    /// <summary>
    /// Time already played when the game was opened; SetGameTime adds the time since then to it.
    /// </summary>
    private double _startGameTime;
    private bool _bannerReqired;
    private int _overlayDialogsCount;
    private bool _isDisposed;
    /// <summary>
    /// Number of the latest load. LoadPlayer and StopLoading raise it, and an answer that carries
    /// an older number is dropped.
    /// </summary>
    private int _playerLoad;

    /// <param name="random">Deals the boards and places the crystals; a seeded one repeats a game.</param>
    public GameModel(
        INimbalUsersRepository<ZandleUser> usersRepository,
        IZandlePlayerPrefsRepository playerPrefsRepository,
        IZandleGameRepository gameRepository,
        IZandleConfigRepository configRepository,
        IZandleTournamentsRepository tournamentsRepository,
        ISessionDataRepository sessionDataRepository,
        IPurchasesRepository purchasesRepository,
        IZandleWalletsRepository walletsRepository,
        IGetUserSubscriptionStatusFunction getUserSubscriptionStatusFunction,
        IJourneyRepository journeyRepository,
        INimbalAuthRepository<ZandleUser> authRepository,
        Random? random = null)
    {
        _usersRepository = usersRepository;
        _playerPrefsRepository = playerPrefsRepository;
        _gameRepository = gameRepository;
        _configRepository = configRepository;
        _tournamentsRepository = tournamentsRepository;
        _sessionDataRepository = sessionDataRepository;
        _purchasesRepository = purchasesRepository;
        _walletsRepository = walletsRepository;
        _getUserSubscriptionStatusFunction = getUserSubscriptionStatusFunction;
        _journeyRepository = journeyRepository;
        _authRepository = authRepository;

        // A given random is shared by the dealer and the crystals, so a seeded game repeats only
        // while both draw from it in the same order. An extra draw in one shifts the results of
        // the other.
        _dealer = new(random ?? Random.Shared);
        _knownMoves = new(_gameBoard);
        _crystals = new(_gameBoard, _knownMoves, random ?? Random.Shared);
    }

    public IProperty<bool> BannerVisibility => _bannerVisibility;

    public IProperty<bool> IsUserHasActivePurchases => _userHasActivePurchases;

    public IProperty<GameProperties> GameProperties => _gameProperties;

    public IProperty<DailyChallengeGameProperties> DailyChallengeGameProperties => _dailyChallengeGameProperties;

    public ISource<GameEvent> OnGameEvent => _gameEventsEmitter;

    public ISource<RequestAdEventsArgs> OnRequestAdForHint => _requestAdForHintEmitter;

    public ISource<string> OnRequestIntersitialAd => _interstitalAdEmitter;

    public ISource OnPlayerLeft => _playerLeftEmitter;

    private GameProperties Rules => _gameProperties.Get();

    private DailyChallengeGameProperties DailyChallenge => _dailyChallengeGameProperties.Get();

    /// <summary>
    /// An ordinary game carries properties that are None, not null; Initialize throws on null.
    /// </summary>
    private bool IsDailyChallengeGame => !DailyChallenge.IsNone;

    private bool IsJourneyGame => _journeyGameSave is not null;

    private bool IsRunning => _gameState == GameState.Running;

    /// <summary>While the player thinks about a revive, the game runs but nothing can be played.</summary>
    private bool IsInPlay => IsRunning && !_waitingForReviveResult;

    private bool HasBestScoreToBeat => _bestScoreToBeat > 0;

    /// <summary>An undo can take a record back, which then stays the one to beat.</summary>
    private bool IsBestScore => !IsDailyChallengeGame && _gameScore > _bestScoreToBeat && _gameScore >= _bestScore;

    /// <summary>In play only a score that beats another is news; the first game's is celebrated at its end.</summary>
    private bool IsNewBestScore => HasBestScoreToBeat && IsBestScore;

    /// <summary>
    /// Also true when there is nothing to beat. With 500 to beat, 500 points give false and 501
    /// give true, unless _bestScore is already higher than that or it is a daily challenge.
    /// </summary>
    private bool BestScoreWasSet => !HasBestScoreToBeat || IsNewBestScore;

    /// <summary>
    /// Has to run before StartGame. Missing or None game properties, or null daily challenge
    /// properties, throw before anything is changed or subscribed. A save that fails its check is
    /// no error: it is logged and dropped, and a new game is dealt.
    /// </summary>
    public void Initialize(
        GameProperties? gameProperties,
        DailyChallengeGameProperties? dailyChallengeGameArgs,
        JourneyGameSave? journeyEventGameSave,
        GameSave? savePoint)
    {
        if (gameProperties is null or { IsNone: true } || dailyChallengeGameArgs is null)
            throw new ArgumentException("IGameModel.Initialize: not valid args!");

        if (savePoint is not null && GameSaveCheck.FindFault(savePoint, gameProperties) is { } fault)
        {
            Log.PublicWarning(fault);

            // The empty record of a level that was never played has version 0; nothing is lost with it.
            _keepsRefusedSave = savePoint.Version != 0;
            // The level's target and crystals belong to the refused board, so they go back to the
            // start together with it.
            if (_keepsRefusedSave)
                journeyEventGameSave = Restart(journeyEventGameSave);
            // From here on the game is treated as new: InitializeGame falls back to stage 1, score
            // 0 and a fresh deal.
            savePoint = null;
        }
        else if (savePoint is null && journeyEventGameSave is null && dailyChallengeGameArgs.IsNone)
        {
            // Reached for an ordinary game without a save, neither journey nor daily challenge. A
            // stored save that cannot be read arrives here as null and is then treated like a
            // refused one.
            _keepsRefusedSave = _gameRepository.HasUnreadableGameSave();
        }

        // Subscribed before the first question, so a purchase that succeeds while the answer is
        // awaited makes the status be asked again.
        _disposables.Add(_purchasesRepository.OnPurchaseSuccess().Subscribe(OnUserPurchasesChanged));
        OnUserPurchasesChanged();
        // Comes before LoadPlayer, whose answers correct the best score and lightbulbs set here;
        // the other way round they would be overwritten.
        InitializeGame(gameProperties, dailyChallengeGameArgs, journeyEventGameSave, savePoint);

        // The first game of a run opens before it is known who plays.
        _authRepository.PlayerLeaving += HandlePlayerLeaving;
        _authRepository.PlayerLeft += HandlePlayerLeft;
        // A new user starts a new load, which makes the answers still due for the former user
        // stale.
        _disposables.Add(_authRepository.OnUserChanged().Subscribe(user => LoadPlayer().Forget()));
        // Not awaited, so the game opens at once with the values stored on the device. LoadData
        // catches and logs its own failures.
        LoadPlayer().Forget();
    }

    /// <summary>
    /// Refuses without throwing when no game was initialized, when it is over, which includes the
    /// player having left, and when it already runs.
    /// </summary>
    public void StartGame()
    {
        if (Rules.IsNone || _gameState == GameState.Over)
        {
            Log.PublicWarning("IGameModel.StartGame: there is no game to start!");
            return;
        }

        if (IsRunning)
        {
            Log.PublicWarning("IGameModel.StartGame: game already running!");
            return;
        }

        // Set before the snapshot is taken, so the event shows the game as running.
        _gameState = GameState.Running;
        Emit(new GameStartedEvent(CreateGameSnapshot()));
        HandleGameState();
    }

    public void SetBannerRequired(bool required)
    {
        _bannerReqired = required;
        InvalidateBannerVisibility();
    }

    public void SetOverlayDialogsCount(int count)
    {
        _overlayDialogsCount = count;
        InvalidateBannerVisibility();
    }

    /// <summary>
    /// Takes the time since the game was opened, not the total. A game restored at 90 and given 10
    /// stands at 100; given 25 later, it stands at 115.
    /// </summary>
    public void SetGameTime(double time)
    {
        _gameTime = _startGameTime + time;
        KeepProgress();
    }

    /// <summary>
    /// From the second session on the answer is true whatever the stage.
    /// </summary>
    public bool IsUserEngaged() => !_sessionDataRepository.IsFirstSession() || _gameStage > EngagedStage;

    public void Dispose()
    {
        _isDisposed = true;
        StopLoading();
    }

    /// <summary>
    /// Pushes clones in the same order, so First stays First. An empty or half-filled pair gives a
    /// copy that is just as empty or half filled.
    /// </summary>
    private static Pair<GameBoardNumber> Copy(Pair<GameBoardNumber> numbers)
    {
        var copy = new Pair<GameBoardNumber>();
        if (numbers.First is { } first)
            copy.Push(first.Clone());
        if (numbers.Second is { } second)
            copy.Push(second.Clone());
        return copy;
    }

    /// <summary>
    /// The target is cloned so that changes to the current one cannot reach StartTarget. The record
    /// passed in stays as it was, since "with" makes a new one.
    /// </summary>
    private static JourneyGameSave? Restart(JourneyGameSave? level) => level is null
        ? null
        : level with { CurrentTarget = level.StartTarget.Clone(), GameSave = null, GameSaveJourneyCrystals = null };

    /// <summary>
    /// Selecting a number or picking a wrong pair does not mark the game as changed, other events
    /// do. The mark is set before listeners run, and |= keeps one that was set earlier.
    /// </summary>
    private void Emit(GameEvent gameEvent)
    {
        _isChanged |= gameEvent is not (PlayerToggleNumberEvent or PlayerPickedWrongNumbersEvent);
        _gameEventsEmitter.Accept(gameEvent);
    }

    private void InitializeGame(
        GameProperties gameProperties,
        DailyChallengeGameProperties dailyChallengeGameArgs,
        JourneyGameSave? journeyGameSave,
        GameSave? save)
    {
        // The order matters: the dealer and the rules come before hints and board, the board
        // before the crystals, and the event last, when the snapshot is complete.
        _dealer.Initialize(_configRepository, _playerPrefsRepository, gameProperties.BoardColumnsCount);
        _gameProperties.Set(gameProperties);
        // IsDailyChallengeGame reads this, and the choice of the score to beat below depends on
        // it.
        _dailyChallengeGameProperties.Set(dailyChallengeGameArgs);
        _journeyGameSave = journeyGameSave;
        _restoredGame = save is not null;

        _bestScore = _playerPrefsRepository.BestScore;
        // A save that had already set a record keeps the score it began against. With 500 to beat
        // and 620 reached, the stored best may be 620 too; measured against that, 620 > 620 would
        // fail and the record would be lost.
        _bestScoreToBeat = save is { BestScoreWasSet: true } && !IsDailyChallengeGame ? save.BestScoreToBeat : _bestScore;
        _gameScore = save?.GameScore ?? 0;
        _gameStage = save?.GameStage ?? 1;
        _gameTime = _startGameTime = save?.GameTime ?? 0;
        _successfulPairsSequenceLength = save?.SuccessfulPairsSequenceLength ?? 0;
        _isReviveUsed = save?.IsReviveUsed ?? false;
        _removedRowsCount = save?.RemovedRows ?? 0;
        _removedNumbersCount = save?.RemovedNumbers ?? 0;
        _usedAddNumbersHintsCount = save?.UsedAddNumbersHints ?? 0;
        _usedLightbulbHintsCount = save?.UsedLightbulbHints ?? 0;
        _unsentTournamentScore = save?.PendingTournamentDeltaGameScore ?? 0;
        // Without a reported state in the save, the progress at this moment counts as reported
        // already, so only later play is new. It follows the counters above so that it takes in
        // their restored values.
        _reported = save?.Reported ?? GetProgress();

        InitializeHints(save);
        _knownMoves.Sum = gameProperties.TargetNumbersPairSum;
        _gameBoard.SetColumnsCount(gameProperties.BoardColumnsCount);
        // Cloned so that play does not alter the save. A save with a null board passes the check
        // as an empty one and gets a fresh deal for its saved stage, while its score and counters
        // stay.
        if (save?.GameBoardNumbers is { } numbers)
            _gameBoard.SetNumbers(numbers.ConvertAll(number => number.Clone()));
        else
            _gameBoard.SetNumbers(_dealer.GetStartBoardNumbers(gameProperties, _gameStage));

        if (journeyGameSave is not null)
        {
            // Restored once the numbers lie on the board that the crystals work on. Start crystals
            // are placed only in a game without a save whose level brought none, so a restored
            // level does not get a second set.
            _crystals.Restore(journeyGameSave.CurrentTarget, journeyGameSave.GameSaveJourneyCrystals);
            if (!_restoredGame && _crystals.OnBoard is { Count: 0 })
                _crystals.PlaceStart();
        }

        Emit(new GameCreatedEvent(
            gameProperties,
            dailyChallengeGameArgs,
            _configRepository.GetEnabledHints(),
            CreateGameSnapshot(),
            journeyGameSave?.LevelNumber,
            IsDailyChallengeGame,
            _restoredGame,
            IsJourneyGame));
    }

    /// <summary>
    /// Reads Rules, so the game properties must be set already. The add-numbers balance belongs to
    /// the game and comes from its save; the other balances belong to the player and come from the
    /// preferences even in a restored game.
    /// </summary>
    private void InitializeHints(GameSave? save)
    {
        _bombHintRadius = _configRepository.GetBombHintRadius();
        // The count without the unsaved lightbulbs, whereas the accountant below includes them.
        // OnWalletsLoaded needs the difference between the two.
        _lightbulbHintsCount = _playerPrefsRepository.LightbulbHintsCount;

        _addNumbersHintAccountant.SetBalance(save?.AddNumbersHintCount ?? Rules.AddNumbersHintCount);
        SetUp(_lightbulbHintAccountant, _lightbulbHintsCount + _playerPrefsRepository.UnsavedLightbulbs, Rules.HintsCountForAds);
        SetUp(_undoHintAccountant, _playerPrefsRepository.UndoHintsCount, Rules.HintsCountForAds);
        SetUp(_bombHintAccountant, _playerPrefsRepository.BombHintsCount, BombAdFillCount);
        SetUp(_swapHintAccountant, _playerPrefsRepository.SwapHintsCount, Rules.HintsCountForAds);
        SetUp(_eraserHintAccountant, _playerPrefsRepository.EraserHintsCount, Rules.HintsCountForAds);

        static void SetUp(GameHintAccountant accountant, int balance, int adFillCount)
        {
            accountant.SetBalance(balance);
            accountant.SetAdFillCount(adFillCount);
        }
    }

    /// <summary>
    /// Being async void, it has to catch everything itself, as no caller could. After a failure the
    /// last known status stays.
    /// </summary>
    private async void OnUserPurchasesChanged()
    {
        try
        {
            _userHasActivePurchases.Set(await _getUserSubscriptionStatusFunction.Execute());
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <summary>
    /// Asks for the save while the game is still intact, before HandlePlayerLeft ends it.
    /// </summary>
    private void HandlePlayerLeaving(object? sender, EventArgs args) => RequestSaveGame();

    private void HandlePlayerLeft(object? sender, EventArgs args)
    {
        // Loads are stopped first so that a late answer cannot change the finished game. The event
        // goes out last, when the state is Over and the banner is hidden.
        StopLoading();
        (_gameState, _waitingForReviveResult) = (GameState.Over, false);
        InvalidateBannerVisibility();
        _playerLeftEmitter.Accept();
    }

    private void StopLoading()
    {
        // Requests under way are not cancelled; the raised number makes their answers count as
        // stale. Removing the handlers again does no harm, as when Dispose follows
        // HandlePlayerLeft.
        _playerLoad++;
        _authRepository.PlayerLeaving -= HandlePlayerLeaving;
        _authRepository.PlayerLeft -= HandlePlayerLeft;
        _disposables.Clear();
    }

    private async Task LoadPlayer()
    {
        var load = ++_playerLoad;
        // Awaited before the remote load, so the remote answer comes last and wins. Side by side,
        // a slow local answer could overwrite it.
        await LoadData(LoadingMode.Local, load);
        await LoadData(LoadingMode.Remote, load);
    }

    /// <summary>An answer that comes after the player changed is not theirs.</summary>
    private async Task LoadData(LoadingMode loadingMode, int load)
    {
        // One try covers all three questions, so a failure skips those after it in this mode,
        // while the remote round still follows a failed local one.
        try
        {
            var user = await _usersRepository.GetMyUser(loadingMode);
            // Checked after each await, because the player may change during any of them.
            if (load == _playerLoad)
                OnUserLoaded(user);
            var wallets = await _walletsRepository.GetWallets(loadingMode);
            if (load == _playerLoad)
                OnWalletsLoaded(wallets);
            var result = await _tournamentsRepository.GetAvailableTournament(loadingMode);
            if (load == _playerLoad && result.Result == OperationResult.Success)
                _availableTournament = result.Tournament;
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    private void OnUserLoaded(ZandleUser? user)
    {
        // No user, no score of at least 1, or the score already known: nothing happens, so a
        // remote answer equal to the local one raises no second event. Any other score is taken
        // over, higher or lower.
        if (user?.GameStatistics.Classic.MaxScore is not (>= 1 and var maxScore) || maxScore == _bestScore)
            return;

        _bestScore = maxScore;
        _playerPrefsRepository.BestScore = maxScore;

        // On a new device there seemed to be nothing to beat until the record came. A lower one may be this game's own.
        if (_gameScore < maxScore)
            _bestScoreToBeat = maxScore;
        // Emitted after both scores are set, since BestScoreWasSet depends on them. At 120 points
        // with nothing to beat it is true; once a record of 900 arrives it turns false.
        Emit(new GameBestScoreLoadedEvent(maxScore, BestScoreWasSet, HasBestScoreToBeat));
    }

    private void OnWalletsLoaded(List<ZandleWallet> wallets)
    {
        // A player always has wallets: an empty list means that they could not be read.
        if (wallets.Count == 0)
            return;

        // Other wallets without one for lightbulbs mean a balance of 0.
        var balance = wallets.Find(wallet => wallet.CurrencyId == ZandleCurrencyId.Lightbulbs)?.Balance ?? 0;
        // What was gained or spent since the last known count is carried over to the new one. With
        // 5 known, 3 left in the accountant and 10 in the wallet, the player gets 10 + (3 - 5) =
        // 8.
        var sinceLastWritten = _lightbulbHintAccountant.Balance - _lightbulbHintsCount;
        // Half of the int range leaves room to add the difference without overflow, and a negative
        // balance becomes 0.
        _lightbulbHintsCount = (int)Math.Clamp(balance, 0, int.MaxValue / 2);
        _lightbulbHintAccountant.SetBalance(_lightbulbHintsCount + sinceLastWritten);
        Emit(new LightbulbHintsLoadedEvent(_lightbulbHintAccountant.Clone()));
    }

    private List<GameBoardNumber> CopyBoard() => _gameBoard.GetNumbers().ConvertAll(number => number.Clone());

    /// <summary>
    /// Copies or clones the board, pairs, accountants and crystals, so a snapshot keeps showing its
    /// moment while play goes on.
    /// </summary>
    private GameSnapshot CreateGameSnapshot() => new(
        _gameBoard.ColumnsCount,
        CopyBoard(),
        Copy(_selectedNumbers),
        Copy(_hintedNumbers),
        _gameState,
        _gameMode,
        _gameStage,
        _gameScore,
        _gameResult,
        _addNumbersHintAccountant.Clone(),
        _lightbulbHintAccountant.Clone(),
        _undoHintAccountant.Clone(),
        _bombHintAccountant.Clone(),
        _swapHintAccountant.Clone(),
        _eraserHintAccountant.Clone(),
        IsDailyChallengeGame,
        _bestScore,
        HasBestScoreToBeat,
        BestScoreWasSet,
        _restoredGame,
        IsJourneyGame,
        _crystals.Target?.Clone(),
        _crystals.CopyBoard());

    /// <summary>
    /// Asking for the current mode is only logged, and keeps the selection as it is.
    /// </summary>
    private void SetGameMode(GameMode mode)
    {
        if (_gameMode == mode)
        {
            Log.PublicInfo($"GameModel.SetGameMode: game mode is already {mode}");
            return;
        }

        // Selected and hinted numbers do not carry over into another mode. They are cleared before
        // the event, so listeners receive two empty pairs.
        _hintedNumbers.Clear();
        _selectedNumbers.Clear();
        _gameMode = mode;

        var description = mode == GameMode.Default ? string.Empty : _gameRepository.GetGameHintDescription(mode);
        Emit(new GameModeChangedEvent(mode, description, Copy(_selectedNumbers), Copy(_hintedNumbers)));
    }

    /// <summary>
    /// Depends on three values, so it has to be called after a change to any of them. The property
    /// is set only when the result differs.
    /// </summary>
    private void InvalidateBannerVisibility()
    {
        var isVisible = _bannerReqired && IsRunning && _overlayDialogsCount == 0;
        if (_bannerVisibility.Get() != isVisible)
            _bannerVisibility.Set(isVisible);
    }
}
