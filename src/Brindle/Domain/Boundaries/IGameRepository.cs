using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The table that the player sits at: its room, its players and the game that runs there. All repositories lead to the same one.</summary>
public interface IGameRepository
{
    string RoomVersion();

    string CreateNetworkEntityId();

    ISource<BrindleRoom> GetRoomState();

    ISource<List<BrindlePlayer>> GetPlayersState();

    ISource<BrindlePlayer> GetLocalPlayersState();

    /// <summary>The player has sat down with another device, so this one has left the table.</summary>
    ISource OnSeatTaken();

    bool IsRoomOnline();

    bool IsRoomUnreachable();

    bool IsRoomFilled();

    bool IsRoomLobby();

    ISource<GameState> GetGameState();

    ISource<GameEvent> OnGameEvent();

    Task<BrindleRoom> CreateRoom(bool online, BrindleRoomProperties roomProperties, string roomId);

    /// <summary>The game that the player was torn from, or left with another device. One that he has given up here is none.</summary>
    Task<RunningGame?> FindRunningGame();

    Task<BrindlePlayer> GetRandomBot();

    /// <summary>Sits down for a player who has left; it has no name of its own.</summary>
    Task<BrindlePlayer> GetDefaultBot();

    void SetLoggingEnabled(bool enabled);

    List<LogMessage> GetLog();

    void SwitchRoomOffline();

    void LeaveCurrentRoom();

    void AddBotPlayer(BrindlePlayer botPlayer);

    void ReplacePlayersWithBots(Dictionary<string, BrindlePlayer> players);

    void SetPlayerProperties(
        string firebaseUserId,
        string firebasePlayerId,
        string name,
        string avatar,
        string country,
        string dicesStyle,
        string applicationStyle,
        long registrationDate);

    void SetRoomClosed(bool closed);

    void Connect();

    void Disconnect();

    void ReCreateGame();

    ErrorVariant CreateGame(GameId gameVariant, int maxScore);

    ErrorVariant StartGame();

    ErrorVariant StartRound();

    /// <summary>How long the others have waited for the present turn; nothing where nobody does.</summary>
    TimeSpan GetTurnTime();

    /// <summary>Has the player's turn played for him.</summary>
    ErrorVariant CompleteMove(string playerId);

    ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo);

    ErrorVariant PickBoneyardDice(string playerId, Dice dice);
}
