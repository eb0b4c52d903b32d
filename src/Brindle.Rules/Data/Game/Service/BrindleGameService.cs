using Kestrova.Common.Data.Game.AI;
using Kestrova.Common.Data.Game.Network.Mappers;
using Kestrova.Common.Data.Game.Service.Net;
using Kestrova.Common.Data.Game.Service.Net.Commands;
using Kestrova.Common.Data.Game.Service.Net.Entities;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Game.Service;

/// <summary>
/// One copy of a table's game. Whatever is to happen is checked, posted as a command, and happens when the command comes back,
/// so that all copies stay in step.
/// </summary>
public sealed class BrindleGameService : IBrindleGameController, IDisposable
{
    /// <summary>Marks the commands among all that a table's channel carries.</summary>
    public const byte GameServiceDataCode = 1;

    private readonly Lock _gameControllerLocker = new();
    private readonly BrindleGameServiceLogger _serviceLogger = new();
    private readonly List<Agent> _aiAgents = [];
    private readonly DiceMapper _diceMapper = new();
    private readonly PlayerDicesMapper _playerDicesMapper = new();
    private readonly GameVariantMapper _gameVariantMapper = new();
    private readonly SerializableDiceMapper _serializableDiceMapper = new();
    private readonly SerializablePlayerDicesMapper _serializablePlayerDicesMapper = new();
    private readonly SerializableGameVariantMapper _serializableGameVariantMapper = new();
    private readonly BrindleGameModel _gameModel;
    private readonly ITableChannel _channel;
    private readonly IGameClock _clock;
    private readonly IDisposable _subscription;
    private IReadOnlyList<string> _playersIds = [];

    /// <param name="isWatched">Whether anybody follows the game here. Otherwise this copy checks and applies commands, but tells nothing.</param>
    public BrindleGameService(ITableChannel channel, IGameClock clock, bool isWatched = true)
    {
        _channel = channel;
        _clock = clock;
        _gameModel = new BrindleGameModel(clock, isWatched);
        _subscription = channel.Subscribe(GameServiceDataCode, HandleRemoteGameCommand);
    }

    public bool IsPlaying => _gameModel.IsGameStarted() && !_gameModel.IsGameOver();

    /// <summary>Whether the latest game has been decided.</summary>
    public bool IsOver => _gameModel.IsGameOver();

    public GameId ActiveGame => _gameModel.ActiveGame;

    public ISource<GameState> GetGameStateObservalbe() => _gameModel.GetGameStateObservalbe();

    public ISource<GameEvent> GetGameEventsObservable() => _gameModel.GetGameEventsObservable();

    /// <summary>The game as it stands, also where nobody follows it.</summary>
    public GameState TakeDataSnapshot() => _gameModel.TakeDataSnapshot();

    public void SetLoggingEnabled(bool enabled) => _serviceLogger.Enabled = enabled;

    public List<LogMessage> GetLog() => _serviceLogger.GetLog();

    /// <summary>Whether this copy creates and starts the games. It does unless told otherwise.</summary>
    public void SetMaster(bool master) => _gameModel.SetMaster(master);

    /// <summary>Who plays the next game, in turn order. Each has an agent that can finish a turn for him.</summary>
    public void SetPlayers(IReadOnlyList<string> playersIds)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(playersIds.Count, ReceivedDeal.Seats);
        _playersIds = [.. playersIds];
        foreach (var agent in _aiAgents.Filter(agent => !playersIds.Contains(agent.PlayerId)))
        {
            agent.Dispose();
            _aiAgents.Remove(agent);
        }

        _aiAgents.AddRange(playersIds.Where(id => FindAgent(id) is null).Select(id => new Agent(id, this, _gameModel, _clock)).ToList());
        MatchAgentsWithPeople();
    }

    /// <summary>Lets the seat's agent play every turn, for a bot or for a player who has left. Only one copy of a table does so.</summary>
    public void SetAutopilot(string playerId, bool autopilot) => FindAgent(playerId)?.SetAutopilot(autopilot);

    public Agent? FindAgent(string playerId) => _aiAgents.Find(agent => agent.PlayerId == playerId);

    public ErrorVariant CreateGame(GameId variant, int maxRounds, int maxScore) =>
        PostGameCommand(GameCommandId.CreateGame, RequestCreateGame(variant, maxRounds, maxScore));

    /// <summary>The same game once more.</summary>
    public ErrorVariant ReCreateGame() => CreateGame(_gameModel.ActiveGame, _gameModel.MaxRounds, _gameModel.MaxScore);

    public ErrorVariant StartGame() => PostGameCommand(GameCommandId.StartGame, RequestStartGame(_playersIds));

    public ErrorVariant StartRound() => PostGameCommand(GameCommandId.StartRound, RequestStartRound());

    public ErrorVariant CompleteMove(string playerId) => FindAgent(playerId)?.CompleteMove() ?? ErrorVariant.PlayerNotRegistered;

    public ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo) =>
        PostGameCommand(GameCommandId.CompleteMove, RequestCompleteMove(playerId, dice, connectTo));

    /// <summary>Draws the tile; <see cref="Dice.None"/> draws any.</summary>
    public ErrorVariant PickBoneyardDice(string playerId, Dice dice) =>
        dice.IsNone ? PickRandomBoneyardDice(playerId) : PickKnownDice(playerId, dice);

    public ErrorVariant PickRandomBoneyardDice(string playerId) => PickKnownDice(playerId, _gameModel.GetRandomBoneyardDice());

    public ErrorVariant PickSequentialBoneyardDice(string playerId) => PickKnownDice(playerId, _gameModel.GetSequentialBoneyardDice());

    /// <summary>Applies a command that came over the channel. One that is damaged or doesn't fit throws, and changes nothing.</summary>
    public void HandleRemoteGameCommand(string serializedGameCommand)
    {
        _serviceLogger.LogReceived(serializedGameCommand);
        try
        {
            ExecuteRemoteCommand(serializedGameCommand);
        }
        catch (Exception exception)
        {
            _serviceLogger.LogFailed(exception);
            throw;
        }
    }

    /// <summary>The table is left for good: nothing is received and no agent plays any more.</summary>
    public void Dispose()
    {
        _subscription.Dispose();
        SetPlayers([]);
    }

    private ErrorVariant PickKnownDice(string playerId, Dice? dice) =>
        PostGameCommand(GameCommandId.PickBoneyardDice, RequestPickBoneyardDice(playerId, dice));

    private GameCommandRequest RequestCreateGame(GameId variant, int maxRounds, int maxScore) => Request(
        () => _gameModel.FindCreateGameError(variant, CommandExecutionVariant.Processing),
        () => new CreateGameCommand(
            BrindleGameModel.GameManagerInstigatorId, _serializableGameVariantMapper.Map(variant), maxRounds, maxScore));

    private GameCommandRequest RequestStartGame(IReadOnlyList<string> playersIds) => Request(
        () => _gameModel.FindStartGameError(playersIds, CommandExecutionVariant.Processing),
        () =>
        {
            var (boneyard, hands) = Serializable(_gameModel.BuildInitialGameData(playersIds));
            return new StartGameCommand(BrindleGameModel.GameManagerInstigatorId, new([.. playersIds], boneyard, hands));
        });

    private GameCommandRequest RequestStartRound() => Request(
        () => _gameModel.FindStartRoundError(CommandExecutionVariant.Processing),
        () =>
        {
            var (boneyard, hands) = Serializable(_gameModel.BuildInitialRoundData());
            return new StartRoundCommand(BrindleGameModel.GameManagerInstigatorId, new(boneyard, hands));
        });

    private GameCommandRequest RequestCompleteMove(string playerId, Dice dice, Dice connectTo) => Request(
        () => _gameModel.FindCompleteMoveError(playerId, dice, connectTo),
        () => new CompleteMoveCommand(playerId, _serializableDiceMapper.Map(dice), _serializableDiceMapper.Map(connectTo)));

    private GameCommandRequest RequestPickBoneyardDice(string playerId, Dice? dice) => Request(
        () => _gameModel.FindPickBoneyardDiceError(playerId, dice),
        () => new PickBoneyardDiceCommand(playerId, _serializableDiceMapper.Map(dice!)));

    private GameCommandRequest Request(Func<ErrorVariant> findError, Func<GameCommand> build)
    {
        lock (_gameControllerLocker)
        {
            var error = findError();
            return new(new ExecutionException(error), error == ErrorVariant.None ? build() : null);
        }
    }

    private ErrorVariant PostGameCommand(GameCommandId commandId, GameCommandRequest request)
    {
        if (!request.IsSuccess)
        {
            _serviceLogger.LogRefused(commandId, request.Error.Variant);
            return request.Error.Variant;
        }

        var command = request.Command!.Serialized();
        _serviceLogger.LogPosted(command);
        _channel.Post(GameServiceDataCode, command);
        return ErrorVariant.None;
    }

    private void ExecuteRemoteCommand(string json)
    {
        var signature = GameCommand.DeserializeCommandSignature(json);
        switch (signature.Command)
        {
            case GameCommandId.CreateGame:
                var create = GameCommand.Deserialize<CreateGameCommand>(json);
                _gameModel.CreateGame(_gameVariantMapper.Map(create.Game), create.MaxRounds, create.MaxScore);
                MatchAgentsWithPeople();
                break;
            case GameCommandId.StartGame:
                var game = GameCommand.Deserialize<StartGameCommand>(json).Data;
                var firstDeal = Received(game.PlayersIds, game.BoneyardDices, game.PlayersDices);
                _gameModel.StartGame(game.PlayersIds, firstDeal.Boneyard, firstDeal.PlayersDices);
                break;
            case GameCommandId.StartRound:
                var round = GameCommand.Deserialize<StartRoundCommand>(json).Data;
                var deal = Received(_gameModel.GetPlayersIds(), round.BoneyardDices, round.PlayersDices);
                _gameModel.StartRound(deal.Boneyard, deal.PlayersDices);
                break;
            case GameCommandId.CompleteMove:
                var move = GameCommand.Deserialize<CompleteMoveCommand>(json);
                _gameModel.CompleteMove(move.InstigatorId, _diceMapper.Map(move.ActiveDice), _diceMapper.Map(move.ConnectToDice));
                break;
            case GameCommandId.PickBoneyardDice:
                var pick = GameCommand.Deserialize<PickBoneyardDiceCommand>(json);
                PickReceivedDice(pick.InstigatorId, _diceMapper.Map(pick.BoneyardDice));
                break;
            default:
                throw new InvalidDataException($"There is no command {signature.Command}.");
        }
    }

    // An agent sees all tiles. Without slips a casual player would win one game of three, and where one draws, none at all;
    // with these it is nearly every other game.
    private void MatchAgentsWithPeople()
    {
        var missChance = _gameModel.ActiveGame switch
        {
            GameId.AllFives => 30,
            GameId.Draw => 85,
            GameId.Block => 40,
            _ => 0,
        };
        _aiAgents.ForEach(agent => agent.SetMissChance(missChance));
    }

    // Each copy would draw a tile of its own where the command names none.
    private void PickReceivedDice(string playerId, Dice dice)
    {
        if (dice.IsNone)
            throw new DesyncException(ErrorVariant.BoneyardHasNoRequiredDice);

        _gameModel.PickBoneyardDice(playerId, dice);
    }

    private InitialRoundData Received(IReadOnlyList<string> playersIds, SerializableDice[] boneyard, SerializablePlayerDices[] hands)
    {
        if (boneyard.Contains(null) || hands.Contains(null) || Array.Exists(hands, static hand => hand.Dices.Contains(null)))
            throw new InvalidDataException("A tile or a hand is missing.");

        var deal = new InitialRoundData(boneyard.MapTo(_diceMapper.Map), hands.MapTo(_playerDicesMapper.Map));
        ReceivedDeal.Check(playersIds, deal.Boneyard, deal.PlayersDices);
        return deal;
    }

    private (SerializableDice[] Boneyard, SerializablePlayerDices[] Hands) Serializable(InitialRoundData deal) =>
        ([.. deal.Boneyard.Select(_serializableDiceMapper.Map)], [.. deal.PlayersDices.Select(_serializablePlayerDicesMapper.Map)]);
}
