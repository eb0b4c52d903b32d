/*
 * Finds a table for the player, online or against a bot, and publishes the room, both players and
 * the start of the game. Connect comes first, then FindGame or ReturnToGame; the search can be
 * paused and resumed until the table is filled. PerformMatchmaking asks for a room within the
 * given patience and then falls back to an offline table, or reports the server as lost if the
 * player wants only people. Each request has its own token and GameOpening, and starting, pausing
 * or losing one ends the request before.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Functions;
using Kestrova.Common.Domain.Functions.Game;
using Kestrova.Common.Domain.Functions.Generic;
using Kestrova.Core.Async;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IBrindleMatchmakingModel"/>
/// <param name="patience">How long the server may take to find a table.</param>
public sealed class BrindleMatchmakingModel(
    IBrindleSettingsRepository settingsRepository,
    IBrindleConfigRepository configRepository,
    IGameRepository gameRepository,
    IHostRepository hostRepository,
    IBrindleSessionDataRepository sessionDataRepository,
    IRegisterBrindlePlayerFunction registerPlayer,
    ISearchOnlineGameHandlerFunction searchOnlineGame,
    ISearchOnlineCompleteHandlerFunction searchOnlineComplete,
    TimeSpan patience) : IBrindleMatchmakingModel
{
    private const int FastGameDivisor = 10;
    private const double ReconnectSeconds = 0.3;

    private readonly EventsSource _searchPausedEventEmitter = new();
    private readonly EventsSource _onServerLost = new();
    private readonly BehaviorProperty<BrindleRoom> _activeRoom = new(BrindleRoom.Unreachable);
    private readonly BehaviorProperty<GameEvent> _gameStarted = new(GameEvent.None);
    private readonly TablePlayers _players = new(gameRepository);
    private readonly CompositeDisposable _disposables = [];

    /// <summary>
    /// Parent of every request token. Dispose sets it to null and nothing makes a new one, so an
    /// instance searches no more after Dispose or Disconnect.
    /// </summary>
    private DisposableCancellationTokenSource? _tokensRoot = new();
    private DisposableCancellationTokenSource? _createRoomToken;
    private GameOpening? _opening;
    /// <summary>
    /// None means that there is nothing for ResumeGameSearch to go on with.
    /// </summary>
    private BrindleRoomProperties _lastSearchProperties = BrindleRoomProperties.None;
    /// <summary>
    /// Read by the current opening through AcceptsBots, so a change also affects a request that is
    /// already running.
    /// </summary>
    private bool _acceptsBot;
    /// <summary>
    /// Holds back the repository's GameStart event, as Return publishes the start itself.
    /// </summary>
    private bool _isReturning;
    /// <summary>
    /// Set once the table is filled or the player returns to a game. From then on, pausing and
    /// resuming do nothing.
    /// </summary>
    private bool _searchCompleted;
    private bool _searchPaused;
    private DateTime _searchPauseTime;

    public BrindleMatchmakingModel() : this(
        new BrindleSettingsRepository(),
        new BrindleConfigRepository(),
        new GameRepository(),
        new HostRepository(),
        new BrindleSessionDataRepository(),
        new RegisterBrindlePlayerFunction(),
        SearchOnlineGameHandlerFunction.Default,
        SearchOnlineCompleteHandlerFunction.Default,
        TimeSpan.FromSeconds(10))
    {
    }

    /// <summary>
    /// Only Online insists on people. A mode that is neither Online nor Offline searches online but
    /// also takes a bot.
    /// </summary>
    private bool IsForPeople => settingsRepository.OnlineGameMode().Get().Value == OnlineGameMode.Online;

    private bool IsOnlineAllowed => settingsRepository.OnlineGameMode().Get().Value != OnlineGameMode.Offline;

    public IProperty<BrindleRoom> ActiveRoom() => _activeRoom;

    public IProperty<GameEvent> GameStartedEvent() => _gameStarted;

    public IProperty<BrindlePlayer> MainPlayer() => _players.Main;

    public IProperty<BrindlePlayer> OpponentPlayer() => _players.Opponent;

    public ISource OnSearchPaused() => _searchPausedEventEmitter;

    public ISource OnServerLost() => _onServerLost;

    public void Connect()
    {
        // Drops the subscriptions of an earlier Connect, or each event would arrive twice.
        _disposables.Clear();
        gameRepository.Disconnect();
        // Subscribed before connecting, so that nothing the new connection brings is missed.
        _disposables.Add(
            gameRepository.GetRoomState().Subscribe(_activeRoom.Set),
            gameRepository.OnGameEvent().Filter(gameEvent => gameEvent.Id == GameEventId.GameStart && !_isReturning).Subscribe(_gameStarted.Set),
            _players.Follow());
        gameRepository.SetLoggingEnabled(settingsRepository.GameLogging().Get().Value == OptionState.Enabled);
        gameRepository.Connect();
    }

    public void Disconnect()
    {
        // The subscriptions go first, so the disconnect below can't write into the properties that
        // are reset afterwards.
        Dispose();
        gameRepository.Disconnect();
        _gameStarted.Set(GameEvent.None);
        _activeRoom.Set(BrindleRoom.Unreachable);
        _players.Forget();
    }

    public void PauseGameSearch()
    {
        if (_searchCompleted)
        {
            Log.Info("Search already completed");
            return;
        }

        if (_searchPaused)
        {
            Log.Info("Game search has already been paused");
            return;
        }

        // The request ends before the connection does, so its opening no longer follows the room
        // that is being left.
        CancelActiveCreateRoomRequest();
        gameRepository.Disconnect();
        (_searchPaused, _searchPauseTime) = (true, WallClock.UtcNow);
        _searchPausedEventEmitter.Accept();
    }

    public void ResumeGameSearch()
    {
        if (_searchCompleted)
        {
            Log.Info("Search already completed");
            return;
        }

        if (!_searchPaused)
        {
            Log.Info("Game search is already running");
            return;
        }

        // A pause shorter than this timer searches online again if the mode allows it, a longer
        // one opens an offline table. With a timer of 20 seconds, 15 away is short and 20 is not.
        var isShortPause = (WallClock.UtcNow - _searchPauseTime).TotalSeconds < configRepository.GetOnlineOfflineGameSearchTimer();
        _searchPaused = false;
        // Pausing has disconnected, so the connection must be back before a room is requested.
        gameRepository.Connect();

        // The window may have been away before anything was searched.
        if (!_lastSearchProperties.IsNone)
            PerformMatchmaking(IsOnlineAllowed && isShortPause).Forget();
    }

    public void Login() => registerPlayer.Login().Forget();

    public void FindGame(GameId gameId)
    {
        // Stored even while paused, because ResumeGameSearch starts the search from these
        // properties.
        _lastSearchProperties = BrindleRoomProperties.Matchmaking(gameId, gameRepository.RoomVersion(), GetMaxGameScore(gameId));
        if (IsOnlineAllowed)
            searchOnlineGame.Execute(GameIdConverter.ToBrindleGameId(gameId));
        // During a pause there is no connection; the search then begins on resume.
        if (!_searchPaused)
            PerformMatchmaking(IsOnlineAllowed).Forget();
    }

    public void ReturnToGame(string roomId) => Return(roomId).Forget();

    /// <remarks>Whoever has sat down in the meantime is played with.</remarks>
    public async void StartBotMatch()
    {
        // That nobody has come says nothing where nobody could.
        var isLost = IsForPeople && !await hostRepository.GetHostReachability();
        // Tested after the wait for the host, since somebody may have sat down meanwhile.
        if (gameRepository.IsRoomFilled())
            return;

        if (isLost)
        {
            LoseServer();
            return;
        }

        // Set before the room goes offline, so that the opening already finds bots allowed.
        _acceptsBot = true;
        gameRepository.SwitchRoomOffline();
    }

    /// <summary>Ends the search, but leaves the table to whoever plays on there.</summary>
    public void Dispose()
    {
        // The repository stays connected here; Disconnect is what also leaves the table.
        _disposables.Clear();
        CancelActiveCreateRoomRequest();
        _tokensRoot?.Release();
        _tokensRoot = null;
    }

    /// <summary>
    /// In fast mode the score is divided by 10, so 150 becomes 15. It becomes part of the room's
    /// properties, and so of what is searched for.
    /// </summary>
    private int GetMaxGameScore(GameId gameId)
    {
        var score = configRepository.GetGameWinScore(GameIdConverter.ToBrindleGameId(gameId));
        return settingsRepository.FastGameMode().Get().Value == OptionState.Enabled ? score / FastGameDivisor : score;
    }

    /// <summary>
    /// Ends in one of four ways: a room is found, the search is cancelled, the server is reported
    /// lost, or a bot match begins. Its callers don't wait for it, so exceptions are caught and
    /// logged here.
    /// </summary>
    private async Task PerformMatchmaking(bool online)
    {
        try
        {
            // An offline table has only a bot to offer, so bots are refused only in an online
            // search in the Online mode.
            _acceptsBot = !online || !IsForPeople;
            var token = InvalidateRoomRequestToken();
            var search = FindAvailableRoom(online, token);

            // Real time, as the server keeps it. A search that was cancelled has not run out of time.
            await search.RealTimeout(patience);
            // Must come before the checks below, or a paused or closed search would be taken for a
            // failed one and start a bot match.
            token.ThrowIfCancellationRequested();
            if (search.IsCompletedSuccessfully)
                return;

            // Reached when the time has run out or the request has failed.
            if (!_acceptsBot)
            {
                LoseServer();
                return;
            }

            // A failed request has an exception to name; one that is still running has none, which
            // means that the time ran out.
            Log.PublicWarning(search.Exception?.InnerException is { } failure
                ? $"No table was found => starting bot match: {failure.Message}"
                : "photonAuthTimer expired => starting bot match");
            await ResetServerAndCreateBotMatch();
        }
        catch (OperationCanceledException)
        {
            Log.Info("create room canceled!");
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private async Task FindAvailableRoom(bool online, CancellationToken token)
    {
        // The empty room id leaves the choice of table to the properties.
        var room = await gameRepository.CreateRoom(online, _lastSearchProperties, "").RunWithToken(token);
        if (!room.IsUnreachable)
            return;

        // An unreachable online room is replaced by an offline one right away, without waiting for
        // the patience to run out.
        if (_acceptsBot)
            await gameRepository.CreateRoom(false, _lastSearchProperties, "").RunWithToken(token);
        else
            LoseServer();
    }

    /// <summary>Whoever wants to play with people is told that there are none, in place of getting a bot.</summary>
    private void LoseServer()
    {
        // After Dispose nobody is told any more, and a table that was left to others stays
        // connected.
        if (_tokensRoot is null)
            return;

        CancelActiveCreateRoomRequest();
        gameRepository.Disconnect();
        _lastSearchProperties = BrindleRoomProperties.None; // a window that was hidden meanwhile goes on with nothing
        _onServerLost.Accept();
    }

    private async Task Return(string roomId)
    {
        // From now on there is no search that could be paused, which would give up the seat.
        _isReturning = _searchCompleted = true;
        try
        {
            // As for a guest who follows an invitation: where that room has ended, no other is opened.
            var form = BrindleRoomProperties.Lobby(gameRepository.RoomVersion(), inviteLink: "");
            // A failure is only logged, because the game state below decides whether the return
            // has worked.
            await gameRepository.CreateRoom(true, form, roomId);
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }

        var game = GameState.Empty;
        // Subscribes and lets go at once, just to read the current state. If none arrives, Empty
        // stays and counts as no running game.
        gameRepository.GetGameState().Subscribe(state => game = state).Dispose();
        if (game.GameRunningState != TriggerState.Active)
        {
            LoseServer();
            return;
        }

        // Sets the winner's score multiplier to 1 before the start is announced.
        sessionDataRepository.WinnerGameScoreMultiplier().Set(1);
        // The filter in Connect has held back the repository's own start event, so whoever waits
        // for the game hears of it here.
        _gameStarted.Set(GameEvent.StartGameEvent("", game));
    }

    /// <summary>
    /// Starts over with a clean connection: the old request and room are dropped, and after 0.3
    /// seconds an offline room is opened on a new connection.
    /// </summary>
    private async Task ResetServerAndCreateBotMatch()
    {
        CancelActiveCreateRoomRequest();
        gameRepository.Disconnect();
        // Taken before the delay, so that a pause or Dispose during it also stops the reconnect.
        var token = InvalidateRoomRequestToken();
        await Clock.Delay(ReconnectSeconds, token);
        gameRepository.Connect();
        await FindAvailableRoom(online: false, token);
    }

    /// <summary>Ends the request before, and follows the room that the new one leads to.</summary>
    private CancellationToken InvalidateRoomRequestToken()
    {
        CancelActiveCreateRoomRequest();
        // Linked to the root, so that ending the model ends the request. Without a root the
        // exception stops the search, and PerformMatchmaking logs it as cancelled.
        _createRoomToken = _tokensRoot?.CreateLinkedTokenSource() ?? throw new OperationCanceledException();
        // Made before the room is requested, so that it can follow the room from the start. It
        // takes the search properties as they are now, and each new request gets a new one.
        _opening = new(gameRepository, _lastSearchProperties, FindBot)
        {
            OnFilled = () => _searchCompleted = true,
            OnStarted = ReportStart,
            AcceptsBots = () => _acceptsBot,
            OnLeftAlone = LoseServer,
        };
        return _createRoomToken.Token;
    }

    /// <summary>
    /// The room's IsOnline counts as success, so a search that ended at an offline table is
    /// reported as failed. In Offline mode nothing is reported, just as FindGame reports no search
    /// there.
    /// </summary>
    private void ReportStart(BrindleRoom room)
    {
        if (IsOnlineAllowed)
            searchOnlineComplete.Execute(GameIdConverter.ToBrindleGameId(room.Properties.ActiveGameId), room.IsOnline);
    }

    /// <summary>
    /// A random bot is asked for only when online play is allowed and the host answers; otherwise
    /// the default bot plays. In Offline mode the host isn't even asked.
    /// </summary>
    private async Task<BrindlePlayer> FindBot() =>
        await (IsOnlineAllowed && await hostRepository.GetHostReachability() ? gameRepository.GetRandomBot() : gameRepository.GetDefaultBot());

    /// <summary>
    /// Called from several places, often with nothing running; the null checks and resets make a
    /// repeated call do nothing. The opening goes first, so that it doesn't react to the end of its
    /// own request.
    /// </summary>
    private void CancelActiveCreateRoomRequest()
    {
        _opening?.Dispose();
        _opening = null;
        _createRoomToken?.Release();
        _createRoomToken = null;
    }
}
