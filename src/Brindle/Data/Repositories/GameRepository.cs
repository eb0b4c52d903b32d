using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc cref="IGameRepository"/>
public sealed class GameRepository : IGameRepository
{
    public string RoomVersion() => throw new NotImplementedException();

    public string CreateNetworkEntityId() => throw new NotImplementedException();

    public ISource<BrindleRoom> GetRoomState() => throw new NotImplementedException();

    public ISource<List<BrindlePlayer>> GetPlayersState() => throw new NotImplementedException();

    public ISource<BrindlePlayer> GetLocalPlayersState() => throw new NotImplementedException();

    public bool IsRoomOnline() => throw new NotImplementedException();

    public bool IsRoomUnreachable() => throw new NotImplementedException();

    public bool IsRoomFilled() => throw new NotImplementedException();

    public bool IsRoomLobby() => throw new NotImplementedException();

    public ISource<GameState> GetGameState() => throw new NotImplementedException();

    public ISource<GameEvent> OnGameEvent() => throw new NotImplementedException();

    public Task<BrindleRoom> CreateRoom(bool online, BrindleRoomProperties roomProperties, string roomId) => throw new NotImplementedException();

    public Task<BrindlePlayer> GetRandomBot() => throw new NotImplementedException();

    /// <summary>Sits down for a player who has left; it has no name of its own.</summary>
    public Task<BrindlePlayer> GetDefaultBot() => throw new NotImplementedException();

    public void SetLoggingEnabled(bool enabled) => throw new NotImplementedException();

    public List<LogMessage> GetLog() => throw new NotImplementedException();

    public void SwitchRoomOffline() => throw new NotImplementedException();

    public void LeaveCurrentRoom() => throw new NotImplementedException();

    public void AddBotPlayer(BrindlePlayer botPlayer) => throw new NotImplementedException();

    public void ReplacePlayersWithBots(Dictionary<string, BrindlePlayer> players) => throw new NotImplementedException();

    public void SetPlayerProperties(
        string firebaseUserId,
        string firebasePlayerId,
        string name,
        string avatar,
        string country,
        string dicesStyle,
        string applicationStyle,
        long registrationDate) => throw new NotImplementedException();

    public void SetRoomClosed(bool closed) => throw new NotImplementedException();

    public void Connect() => throw new NotImplementedException();

    public void Disconnect() => throw new NotImplementedException();

    public void ReCreateGame() => throw new NotImplementedException();

    public ErrorVariant CreateGame(GameId gameVariant, int maxScore) => throw new NotImplementedException();

    public ErrorVariant StartGame() => throw new NotImplementedException();

    public ErrorVariant StartRound() => throw new NotImplementedException();

    /// <summary>Has the player's turn played for him.</summary>
    public ErrorVariant CompleteMove(string playerId) => throw new NotImplementedException();

    public ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo) => throw new NotImplementedException();

    public ErrorVariant PickBoneyardDice(string playerId, Dice dice) => throw new NotImplementedException();
}
