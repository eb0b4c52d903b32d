/*
 * Gives the rest of the app one way into the game table, its room and the game played there.
 * Nearly everything is passed on to the GameTable, which holds the state; the repository keeps
 * only its reference to it. A room is entered first, then a game is created and started, and
 * rounds and moves go to that game. Running games and bots are loaded from elsewhere.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Game.Bots;
using Kestrova.Common.Data.Game.Rooms;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Extentions;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
/// <remarks>Whoever sits in no room can ask for everything: nothing happens, and a command is refused.</remarks>
public sealed class GameRepository : IGameRepository
{
    private const string ActualRoomVersion = "1.0";

    private readonly GameTable _table;

    public GameRepository() : this(GameTable.Current)
    {
    }

    /// <summary>
    /// Takes a given table instead of the current one, so that a repository can work on a table of
    /// its own.
    /// </summary>
    internal GameRepository(GameTable table) => _table = table;

    public string RoomVersion() => ActualRoomVersion;

    public string CreateNetworkEntityId() => RoomCode.New();

    public ISource<BrindleRoom> GetRoomState() => _table.RoomState;

    /// <summary>
    /// Each receiver gets a fresh list and may change it without touching the room's players.
    /// </summary>
    public ISource<List<BrindlePlayer>> GetPlayersState() => _table.RoomState.Map(static room => room.Players.ToList());

    public ISource<BrindlePlayer> GetLocalPlayersState() => _table.LocalPlayer;

    public ISource OnSeatTaken() => _table.OnSeatTaken;

    /// <summary>
    /// The room state can be read even when nobody is in a room, unlike Room, which may then be
    /// null.
    /// </summary>
    public bool IsRoomOnline() => _table.RoomState.Get().IsOnline;

    public bool IsRoomUnreachable() => _table.RoomState.Get().IsUnreachable;

    public bool IsRoomFilled() => _table.RoomState.Get().IsFilled;

    public bool IsRoomLobby() => _table.RoomState.Get().Properties.RoomType == BrindleRoomType.Lobby;

    public ISource<GameState> GetGameState() => _table.State;

    public ISource<GameEvent> OnGameEvent() => _table.OnGameEvent;

    /// <summary>Where no server leads an online room, none is reached, and the caller may ask for one on this device.</summary>
    public Task<BrindleRoom> CreateRoom(bool online, BrindleRoomProperties roomProperties, string roomId)
    {
        // A null id becomes an empty one before the table sees it. No id is made up here, unlike
        // for a room on this device.
        if (online)
            return _table.EnterOnline(roomProperties, roomId ?? "");

        // A local room needs an id: a missing or empty one is replaced by a new code, and any
        // other is kept.
        var id = string.IsNullOrEmpty(roomId) ? CreateNetworkEntityId() : roomId;
        var room = new LocalGameRoom(id, roomProperties, _table.LocalPlayer.Get());
        _table.Enter(room);
        // The state is read after entering, so the caller gets the room as it stands with whatever
        // entering has changed.
        return Task.FromResult(room.State.Get());
    }

    public async Task<RunningGame?> FindRunningGame()
    {
        var answer = await BrindleCloudServices.Players.GetRunningGame().Send();
        // A room the player has just left may still be reported by the server, and is not offered
        // again: with "A" left, an answer of "A" gives null, while "B" is returned. No running
        // game gives null too.
        return RunningGameMapper.Map(answer.Result) is { } game && game.RoomId != _table.LeftRoom ? game : null;
    }

    /// <summary>
    /// The library must contain at least one bot, since the drawn one is taken to be there.
    /// </summary>
    public async Task<BrindlePlayer> GetRandomBot() => BrindlePlayerMapper.Map((await LoadBots()).GetBots().GetRandomElement()!);

    public async Task<BrindlePlayer> GetDefaultBot() => BrindlePlayerMapper.Map((await LoadBots()).DefaultBot, customName: "");

    public void SetLoggingEnabled(bool enabled) => _table.SetLoggingEnabled(enabled);

    public List<LogMessage> GetLog() => _table.GetLog();

    /// <summary>
    /// Like the other calls on Room here, it does nothing outside a room.
    /// </summary>
    public void SwitchRoomOffline() => _table.Room?.SwitchOffline();

    public void LeaveCurrentRoom() => _table.Leave();

    public void AddBotPlayer(BrindlePlayer botPlayer) => _table.Room?.AddBot(botPlayer);

    public void ReplacePlayersWithBots(Dictionary<string, BrindlePlayer> players) => _table.Room?.ReplaceWithBots(players);

    /// <summary>
    /// Replaces the local player with a copy in which only these fields differ; the others, such as
    /// the id, carry over.
    /// </summary>
    public void SetPlayerProperties(
        string firebaseUserId,
        string firebasePlayerId,
        string name,
        string avatar,
        string country,
        string dicesStyle,
        string applicationStyle,
        long registrationDate) => _table.SetLocalPlayer(_table.LocalPlayer.Get() with
        {
            FirebaseUserId = firebaseUserId,
            FirebasePlayerId = firebasePlayerId,
            Name = name,
            Avatar = avatar,
            Country = country,
            DicesStyle = dicesStyle,
            ApplicationStyle = applicationStyle,
            RegistrationDate = registrationDate.ToDateTime(),
        });

    public void SetRoomClosed(bool closed) => _table.Room?.SetClosed(closed);

    /// <summary>An online room makes its connection itself, and ends it.</summary>
    public void Connect()
    {
    }

    /// <summary>
    /// Does the same as LeaveCurrentRoom, so a disconnected player is also out of the room.
    /// </summary>
    public void Disconnect() => _table.Leave();

    /// <summary>
    /// Returns nothing, so without a game the call is skipped and the caller is not told.
    /// </summary>
    public void ReCreateGame() => _table.Game?.ReCreateGame();

    /// <summary>
    /// Goes to the table rather than to a game, because there need not be one yet.
    /// </summary>
    public ErrorVariant CreateGame(GameId gameVariant, int maxScore) => _table.CreateGame(gameVariant, maxScore);

    public ErrorVariant StartGame() => _table.StartGame();

    /// <summary>
    /// Without a game the null-conditional call gives null, which becomes NobodyHere. The moves
    /// below answer in the same way.
    /// </summary>
    public ErrorVariant StartRound() => _table.Game?.StartRound() ?? GameTable.NobodyHere;

    /// <summary>
    /// Zero stands for no room here, so callers should not take it for a turn that has run out.
    /// </summary>
    public TimeSpan GetTurnTime() => _table.Room?.TurnTime ?? TimeSpan.Zero;

    public ErrorVariant CompleteMove(string playerId) => _table.Game?.CompleteMove(playerId) ?? GameTable.NobodyHere;

    public ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo) =>
        _table.Game?.CompleteMove(playerId, dice, connectTo) ?? GameTable.NobodyHere;

    public ErrorVariant PickBoneyardDice(string playerId, Dice dice) => _table.Game?.PickBoneyardDice(playerId, dice) ?? GameTable.NobodyHere;

    /// <summary>
    /// A missing library fails here with a clear message instead of as a null further on.
    /// </summary>
    private static async Task<BotsLibrary> LoadBots() => await BotsLibrary.Load() ?? throw new InvalidOperationException("The bots are missing.");
}
