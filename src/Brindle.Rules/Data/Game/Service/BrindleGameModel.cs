using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>The rules of the game, and one game that is played by them. Each command is checked, applied, and told to whoever listens.</summary>
public sealed partial class BrindleGameModel
{
    /// <summary>Who is behind the events that no player caused.</summary>
    public const string GameManagerInstigatorId = "GameManager";

    private const int BoneyardSlots = 14;

    private static readonly GameState s_unseen = GameState.Empty;

    private readonly Lock _executionLocker = new();
    private readonly IGameClock _clock;
    private readonly bool _isWatched;
    private readonly Dice[] _boneyard = new Dice[BoneyardSlots];
    private readonly List<string> _playersIds = [];
    private readonly List<PlayerHand> _playersHands = [];
    private readonly List<PlayerScore> _playersTotalScore = [];
    private readonly List<PlayerScore> _playersRoundScore = [];
    private readonly List<BoardDice> _boardDices = [];
    private readonly List<PlayerAction> _roundActions = [];
    private readonly List<RoundResult> _roundResults = [];
    private readonly DataSource<GameState> _gameStatePublisher = new(GameState.Empty);
    private readonly EventsSource<GameEvent> _gameEventsEmitter = new();

    private TriggerState _gameState;
    private TriggerState _roundState;
    private GameId _gameVariant;
    private int _round;
    private string? _activePlayerId;
    private string? _firstMovePlayerId;
    private float _gameStartTime;

    /// <param name="isWatched">Whether anybody follows the game here. A copy that only knows what is allowed needs no picture of each move.</param>
    public BrindleGameModel(IGameClock clock, bool isWatched = true)
    {
        (_clock, _isWatched) = (clock, isWatched);
        Array.Fill(_boneyard, Dice.None);
    }

    /// <summary>Whether this copy may create and start games and rounds.</summary>
    public bool IsMasterServer { get; private set; } = true;

    public GameId ActiveGame => _gameVariant;

    public int MaxRounds { get; private set; }

    public int MaxScore { get; private set; }

    public ISource<GameState> GetGameStateObservalbe() => _gameStatePublisher;

    public ISource<GameEvent> GetGameEventsObservable() => _gameEventsEmitter;

    public GameId GetGameVariant() => _gameVariant;

    public string? GetActivePlayerId() => _activePlayerId;

    public void SetMaster(bool master) => IsMasterServer = master;

    public bool IsGameStarted() => _gameState != TriggerState.None;

    public bool IsGameOver() => _gameState == TriggerState.Idle;

    public bool IsRoundStarted() => _roundState == TriggerState.Active;

    public bool IsRoundOver() =>
        _roundState == TriggerState.Idle || _playersHands.Exists(IsEmpty) || _playersIds.Exists(HasWinningScore) || IsBlocked();

    /// <summary>The live board, to be read only.</summary>
    public IReadOnlyList<BoardDice> GetBoardDices() => _boardDices;

    /// <summary>Every place of the boneyard; one whose tile was taken holds none.</summary>
    public List<Dice> GetBoneyardDices() => [.. _boneyard];

    public List<string> GetPlayersIds() => [.. _playersIds];

    /// <summary>The live hand, to be read only.</summary>
    public PlayerHand? GetPlayerDices(string playerId) => _playersHands.Find(hand => hand.OwnerId == playerId);

    public BoardDice? GetBoardDice(int sideA, int sideB) => _boardDices.Find(dice => dice.HasSides(sideA, sideB));

    public List<BoardDiceEmptySlots> GetBoardEmptySlots() => GameState.EmptySlotsOf(_boardDices);

    public bool HasSpinner() => _boardDices.Exists(static dice => dice.IsSpinner);

    public bool SpinnerAllowed() => _gameVariant == GameId.AllFives;

    public bool IsBoneyardAvailable() => _gameVariant != GameId.Block && Array.Exists(_boneyard, static dice => !dice.IsNone);

    public bool IsPlayerHasValidDice(string playerId)
    {
        var slots = GetBoardEmptySlots();
        return GetPlayerDices(playerId)?.Dices.Exists(dice => Fits(slots, dice)) ?? false;
    }

    public bool IsPlayerCanDropDice(string playerId) => playerId == _activePlayerId && IsPlayerHasValidDice(playerId);

    public bool IsPlayerMustPickBoneyardDice(string playerId) =>
        playerId == _activePlayerId && IsBoneyardAvailable() && !IsPlayerHasValidDice(playerId);

    public Dice? GetRandomBoneyardDice() => LyingInBoneyard().GetRandomElement();

    public Dice? GetSequentialBoneyardDice() => LyingInBoneyard().FirstOrDefault();

    /// <summary>A deal for these seats. The game stays as it is.</summary>
    public InitialRoundData BuildInitialGameData(IReadOnlyList<string> playersIds) => TileSet.Deal(playersIds);

    /// <summary>A deal for those who play.</summary>
    public InitialRoundData BuildInitialRoundData() => TileSet.Deal(_playersIds);

    public void CreateGame(GameId variant, int maxRounds, int maxScore) =>
        Execute(() => FindCreateGameError(variant, CommandExecutionVariant.Execution), events =>
        {
            (_gameVariant, MaxRounds, MaxScore) = (variant, maxRounds, maxScore);
            _gameState = _roundState = TriggerState.None;
            ClearGame();
            events.Add(GameEvent.CreateGameEvent(GameManagerInstigatorId, Show()));
        });

    public void StartGame(IReadOnlyList<string> playersIds, IReadOnlyList<Dice> boneyardDices, IReadOnlyList<PlayerHand> playersDices) =>
        Execute(() => FindStartGameError(playersIds, CommandExecutionVariant.Execution), events =>
        {
            ClearGame();
            _gameStartTime = _clock.Time;
            RegisterPlayers(playersIds);
            SetUpRound(boneyardDices, playersDices);
            events.Add(GameEvent.StartGameEvent(GameManagerInstigatorId, Show()));
        });

    public void StartRound(IReadOnlyList<Dice> boneyardDices, IReadOnlyList<PlayerHand> playersDices) =>
        Execute(() => FindStartRoundError(CommandExecutionVariant.Execution), events =>
        {
            SetUpRound(boneyardDices, playersDices);
            events.Add(GameEvent.StartRoundEvent(GameManagerInstigatorId, Show()));
        });

    /// <summary>Places a tile.</summary>
    /// <param name="connectTo">The tile on the board to join; <see cref="Dice.None"/> opens the board.</param>
    public void CompleteMove(string playerId, Dice dice, Dice connectTo) =>
        Execute(() => FindCompleteMoveError(playerId, dice, connectTo), events =>
        {
            var placed = PlaceOnBoard(dice, connectTo);
            HandOf(playerId).RemoveDice(dice);

            var result = new PlayerActionResult(ScoreMove(playerId), placed.IsSpinner, activePlayerChanged: true);
            var action = PlayerAction.DropDiceAction(playerId, dice, connectTo, result);
            _roundActions.Add(action);
            _activePlayerId = IsRoundOver() ? null : PlayerAfter(playerId);
            AnnotateHands();
            events.Add(GameEvent.PlayerMoveEvent(playerId, Show(), action));
            GoOn(events);
        });

    /// <summary>Draws a tile; <see cref="Dice.None"/> draws any.</summary>
    public void PickBoneyardDice(string playerId, Dice dice) =>
        Execute(() => FindPickBoneyardDiceError(playerId, dice), events =>
        {
            var drawn = dice.IsNone ? GetRandomBoneyardDice()! : dice;
            HandOf(playerId).AddDice(drawn);
            _boneyard[Array.IndexOf(_boneyard, drawn)] = Dice.None;
            AnnotateHands();

            var action = PlayerAction.PickDiceAction(playerId, drawn, new PlayerActionResult(0, spinnerPlaced: false, activePlayerChanged: false));
            events.Add(GameEvent.PlayerMoveEvent(playerId, Show(), action));
            GoOn(events);
        });

    /// <summary>Forgets game and players.</summary>
    public void Flush()
    {
        lock (_executionLocker)
        {
            ClearGame();
            RegisterPlayers([]);
            _gameState = _roundState = TriggerState.None;
            (_gameVariant, MaxRounds, MaxScore, _gameStartTime) = (GameId.None, 0, 0, 0);
        }

        _gameStatePublisher.Accept(GameState.Empty);
    }

    public GameState TakeDataSnapshot() => new()
    {
        PlayersIds = [.. _playersIds],
        Boneyard = _boneyard.CloneCollection(),
        PlayersHands = _playersHands.CloneCollection(),
        PlayersTotalScore = _playersTotalScore.CloneCollection(),
        PlayersRoundScore = _playersRoundScore.CloneCollection(),
        BoardDices = _boardDices.CloneCollection(),
        RoundActions = _roundActions.CloneCollection(),
        RoundResults = _roundResults.CloneCollection(),
        FirstMovePlayerId = _firstMovePlayerId,
        ActivePlayerId = _activePlayerId,
        RoundRunningState = _roundState,
        GameRunningState = _gameState,
        Game = _gameVariant,
        MaxScore = MaxScore,
        MaxRound = MaxRounds,
        Round = _round,
        GameStartTime = _gameStartTime,
    };

    private GameState Show() => _isWatched ? TakeDataSnapshot() : s_unseen;

    /// <summary>Checks and changes in one go, so that no other command comes between the two.</summary>
    private void Execute(Func<ErrorVariant> findError, Action<List<GameEvent>> change)
    {
        List<GameEvent> events = [];
        lock (_executionLocker)
        {
            if (findError() is not ErrorVariant.None and var error)
                throw new DesyncException(error);

            change(events);
        }

        // The last event was made when all was done, so it shows the game as it now stands.
        _gameStatePublisher.Accept(events[^1].DataSnapshot!);
        foreach (var gameEvent in events)
            _gameEventsEmitter.Accept(gameEvent);
    }

    private void ClearGame()
    {
        ClearRound();
        _playersTotalScore.ForEach(static score => score.Score = 0);
        _roundResults.Clear();
        _round = 0;
    }

    private void ClearRound()
    {
        _playersHands.ForEach(static hand => hand.Dices.Clear());
        _playersRoundScore.ForEach(static score => score.Score = 0);
        _roundActions.Clear();
        _boardDices.Clear();
        _activePlayerId = _firstMovePlayerId = null;
    }

    private void RegisterPlayers(IReadOnlyList<string> playersIds)
    {
        _playersIds.Replace(playersIds);
        _playersHands.Replace(playersIds.MapTo(static id => new PlayerHand(id)));
        _playersTotalScore.Replace(playersIds.MapTo(static id => new PlayerScore(id)));
        _playersRoundScore.Replace(playersIds.MapTo(static id => new PlayerScore(id)));
    }

    private void SetUpRound(IReadOnlyList<Dice> boneyardDices, IReadOnlyList<PlayerHand> playersDices)
    {
        ClearRound();
        _round = _roundResults.Count == 0 ? 1 : _roundResults[^1].Round + 1;
        foreach (var hand in _playersHands)
            hand.SetDices(playersDices.FirstOrDefault(dealt => dealt.OwnerId == hand.OwnerId)?.Dices ?? []);

        for (var slot = 0; slot < BoneyardSlots; slot++)
            _boneyard[slot] = boneyardDices.Get(slot, Dice.None);

        _activePlayerId = _firstMovePlayerId = FindOpener();
        _gameState = _roundState = TriggerState.Active;
        AnnotateHands();
    }

    private string FindOpener()
    {
        if (_roundResults.Count == 0 || (_gameVariant == GameId.AllFives && _roundResults[^1].Reason == EndRoundReasonVariant.Block))
            return _playersHands.SelectMany(static hand => hand.Dices).MaxBy(static dice => (Dice)dice)?.OwnerId ?? _playersIds[0];

        return _gameVariant == GameId.AllFives ? _roundResults[^1].WinnerId : PlayerAfter(_roundResults[^1].FirstMovePlayerId);
    }

    private BoardDice PlaceOnBoard(Dice dice, Dice connectTo)
    {
        var placed = new BoardDice(dice.SideA, dice.SideB) { IsSpinner = SpinnerAllowed() && dice.IsDouble && !HasSpinner() };
        if (GetBoardDice(connectTo.SideA, connectTo.SideB) is { } target)
        {
            placed.ConnectedDices.Add(target);
            target.ConnectedDices.Add(placed);
        }

        _boardDices.Add(placed);
        return placed;
    }

    private int ScoreMove(string playerId)
    {
        if (_gameVariant != GameId.AllFives)
            return 0;

        var points = Fives.PointsOf(OpenEnds.Sum(_boardDices));
        _playersRoundScore.Find(score => score.OwnerId == playerId)!.Score += points;
        return points;
    }

    /// <summary>After a move: ends the round, or passes for whoever can neither place nor draw.</summary>
    private void GoOn(List<GameEvent> events)
    {
        if (IsRoundOver())
        {
            CloseRound(events);
            return;
        }

        var playerId = _activePlayerId!;
        if (IsBoneyardAvailable() || IsPlayerHasValidDice(playerId))
            return;

        _activePlayerId = PlayerAfter(playerId);
        AnnotateHands();
        var action = PlayerAction.PassAction(playerId, new PlayerActionResult(0, spinnerPlaced: false, activePlayerChanged: true));
        _roundActions.Add(action);
        events.Add(GameEvent.PlayerMoveEvent(playerId, Show(), action));
    }

    private void CloseRound(List<GameEvent> events)
    {
        var (reason, winnerId, bonus) = FindRoundResult();
        _roundResults.Add(new RoundResult
        {
            Round = _round,
            RoundEndTime = _clock.Time,
            Reason = reason,
            WinnerId = winnerId,
            WinnerScore = bonus,
            FirstMovePlayerId = _firstMovePlayerId,
            PlayersRoundScore = _playersRoundScore.CloneCollection(),
            PlayerTotalScore = _playersTotalScore.CloneCollection(),
            PlayerDicesScore = _playersHands.MapTo(static hand => new PlayerScore(hand.OwnerId, Pips(hand))),
        });

        foreach (var (total, round) in _playersTotalScore.Zip(_playersRoundScore))
        {
            total.Score += round.Score + (total.OwnerId == winnerId ? bonus : 0);
            round.Score = 0;
        }

        _activePlayerId = null;
        _roundState = TriggerState.Idle;
        _gameState = HasWinningScore(winnerId) ? TriggerState.Idle : TriggerState.Active;
        events.Add(GameEvent.EndRoundEvent(IsGameOver(), GameManagerInstigatorId, Show()));
    }

    private EndRoundResult FindRoundResult()
    {
        var (reason, winnerId) = _playersHands.Find(IsEmpty) is { } empty ? (EndRoundReasonVariant.Domino, empty.OwnerId)
            : _playersIds.Find(HasWinningScore) is { } leader ? (EndRoundReasonVariant.WinScoreReached, leader)
            : (EndRoundReasonVariant.Block, _playersHands.MinBy(static hand => (Pips(hand), hand.FindMin()!.SideSum))!.OwnerId);

        var bonus = Pips(_playersHands.First(hand => hand.OwnerId != winnerId));
        return new(reason, winnerId, _gameVariant == GameId.AllFives ? Fives.Round(bonus) : bonus);
    }

    /// <summary>Notes on every tile where it fits, what it would score there, and whether its owner may play it now.</summary>
    private void AnnotateHands()
    {
        if (!_isWatched)
            return;

        var slots = GetBoardEmptySlots();
        var openEnds = SpinnerAllowed() ? OpenEnds.Sum(_boardDices) : 0;
        foreach (var hand in _playersHands)
        {
            hand.IsActiveHand = hand.OwnerId == _activePlayerId;
            hand.IsFirstMove = hand.IsActiveHand && _boardDices.Count == 0 && _round == 1;

            // The game is opened with the best double, where doubles spin.
            var onlyChoice = hand.IsFirstMove && SpinnerAllowed() ? hand.FindMaxDouble() : null;
            foreach (var dice in hand.Dices)
            {
                dice.CanBePlaced = hand.IsActiveHand && Fits(slots, dice) && (onlyChoice is null || dice == onlyChoice);
                dice.Connections.Replace(FindConnections(slots, dice, openEnds));
            }
        }
    }

    private List<DiceConnection> FindConnections(List<BoardDiceEmptySlots> slots, Dice dice, int openEnds) =>
        slots.Filter(slot => Fits(slot, dice)).MapTo(slot =>
            new DiceConnection(slot.Target, SpinnerAllowed() ? OpenEnds.SumAfter(openEnds, dice, (BoardDice)slot.Target) : -1));

    private static bool Fits(List<BoardDiceEmptySlots> slots, Dice dice) => GameState.IsDiceCanBePlacedOnBoard(slots, dice.SideA, dice.SideB);

    private static bool Fits(BoardDiceEmptySlots slot, Dice dice) => slot.EmptySlots.Contains(dice.SideA) || slot.EmptySlots.Contains(dice.SideB);

    private bool IsBlocked() => !IsBoneyardAvailable() && !_playersIds.Exists(IsPlayerHasValidDice);

    private bool HasWinningScore(string playerId) => ScoreOf(_playersTotalScore, playerId) + ScoreOf(_playersRoundScore, playerId) >= MaxScore;

    private string PlayerAfter(string? playerId) => _playersIds[(_playersIds.IndexOf(playerId!) + 1) % _playersIds.Count];

    private PlayerHand HandOf(string playerId) => GetPlayerDices(playerId)!;

    private List<Dice> LyingInBoneyard() => _boneyard.Filter(static dice => !dice.IsNone);

    private static int ScoreOf(List<PlayerScore> scores, string playerId) => scores.Find(score => score.OwnerId == playerId)!.Score;

    private static bool IsEmpty(PlayerHand hand) => hand.Dices.Count == 0;

    private static int Pips(PlayerHand hand) => hand.Dices.Sum(static dice => dice.SideSum);
}
