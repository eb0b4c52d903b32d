using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>Opens the game in a room that was asked for: seats bots where no people can come, and starts once all seats are taken.</summary>
/// <remarks>A room tells of every change, so each step looks whether it is still to be done.</remarks>
internal sealed class GameOpening : IDisposable
{
    private readonly CompositeDisposable _disposables = [];
    private readonly IGameRepository _gameRepository;
    private readonly BrindleRoomProperties _properties;
    private readonly Func<Task<BrindlePlayer>> _findBot;

    private BrindleRoom _room = BrindleRoom.Unreachable;
    private GameState _game = GameState.Empty;
    private bool _isCreatingGame;
    private bool _isStartingGame;
    private bool _isSeatingBots;

    public GameOpening(IGameRepository gameRepository, BrindleRoomProperties properties, Func<Task<BrindlePlayer>> findBot)
    {
        (_gameRepository, _properties, _findBot) = (gameRepository, properties, findBot);
        _disposables.Add(gameRepository.GetGameState().Subscribe(OnGameChanged));
        _disposables.Add(gameRepository.GetRoomState().Subscribe(OnRoomChanged));
    }

    /// <summary>All players are there.</summary>
    public required Action OnFilled { get; init; }

    /// <summary>This device has started the game.</summary>
    public required Action<BrindleRoom> OnStarted { get; init; }

    /// <summary>Whether bots may sit down once no people can come.</summary>
    public required Func<bool> AcceptsBots { get; init; }

    /// <summary>No people can come, and bots may not.</summary>
    public required Action OnLeftAlone { get; init; }

    public void Dispose() => _disposables.Dispose();

    private void OnRoomChanged(BrindleRoom room)
    {
        // Whoever becomes master, or goes on without the server, can't count on what was asked for before.
        if ((room.Id, room.IsOnline, room.IsMaster) != (_room.Id, _room.IsOnline, _room.IsMaster))
            _isCreatingGame = _isStartingGame = false;

        // Whoever was led to another table brings the game along that he created at the one before.
        if (!_room.IsUnreachable && room.Id != _room.Id)
            _game = GameState.Empty;

        _room = room;
        if (room is { IsUnreachable: false, IsOnline: false, IsFilled: false } && !_isSeatingBots)
        {
            if (!AcceptsBots())
            {
                OnLeftAlone();
                return;
            }

            SeatBots().Forget();
        }

        PrepareGame();
    }

    private void OnGameChanged(GameState game)
    {
        _game = game;
        PrepareGame();
    }

    private void PrepareGame()
    {
        if (_room.IsFilled)
            OnFilled();
        else
            _isStartingGame = false;

        if (!_room.IsMaster)
            return;

        if (_game.IsEmpty)
            CreateGame();
        else if (_room.IsFilled && _game.GameRunningState == TriggerState.None)
            StartGame();
    }

    private void CreateGame()
    {
        if (_isCreatingGame)
            return;

        _isCreatingGame = true;
        _isCreatingGame = IsAccepted(_gameRepository.CreateGame(_properties.ActiveGameId, _properties.MaxGameScore));
    }

    private void StartGame()
    {
        if (_isStartingGame)
            return;

        _isStartingGame = true;
        var room = _room;
        _gameRepository.SetRoomClosed(true);
        if (_isStartingGame = IsAccepted(_gameRepository.StartGame()))
            OnStarted(room);
    }

    private async Task SeatBots()
    {
        _isSeatingBots = true;
        try
        {
            for (var free = _room.MaxPlayers - _room.CurrentPlayers; free > 0; free--)
            {
                var bot = await _findBot();
                if (_disposables.IsDisposed || _room.IsUnreachable)
                {
                    Log.PublicWarning("SetupOfflineRoom fail: room is unreachable or token is null");
                    return;
                }

                if (!_room.IsFilled)
                    _gameRepository.AddBotPlayer(bot);
            }
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
        finally
        {
            _isSeatingBots = false;
        }
    }

    private static bool IsAccepted(ErrorVariant error)
    {
        if (error != ErrorVariant.None)
            Log.Warning($"The game can't begin yet: {error}");
        return error == ErrorVariant.None;
    }
}
