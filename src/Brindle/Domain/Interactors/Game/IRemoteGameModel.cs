using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>The game as it runs in the player's room, and the way for his moves.</summary>
public interface IRemoteGameModel : IDisposable
{
    IProperty<bool> IsConnected();

    IProperty<GameState> GameState();

    IProperty<BrindleRoom> RoomState();

    ISource<GameEvent> OnGameEvent();

    IProperty<List<BrindlePlayer>> Players();

    IProperty<BrindlePlayer> MainPlayer();

    IProperty<BrindlePlayer> OpponentPlayer();

    IProperty<string> OpponentPlayerId();

    IProperty<string> MainPlayerId();

    void SetLoggingEnabled(bool enabled);

    List<LogMessage> GetGameModelLog();

    List<LogMessage> GetGameServiceLog();

    void Connect();

    void Disconnect();

    /// <summary>Has the player's turn played for him.</summary>
    void CompleteMove();

    /// <summary>Has the turn of an opponent played who is there, but does nothing.</summary>
    void CompleteOpponentMove();

    /// <summary>How long the present turn has kept somebody waiting.</summary>
    TimeSpan GetTurnTime();

    ErrorVariant PickBoneyardDice(Dice dice);

    ErrorVariant PlaceDiceOnBoard(Dice dice, Dice connectTo);

    void GoOfflineMode();
}
