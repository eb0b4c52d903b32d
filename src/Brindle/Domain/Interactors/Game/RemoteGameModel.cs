using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc cref="IRemoteGameModel"/>
public sealed class RemoteGameModel : IRemoteGameModel
{
    public IProperty<bool> IsConnected() => throw new NotImplementedException();

    public IProperty<GameState> GameState() => throw new NotImplementedException();

    public IProperty<BrindleRoom> RoomState() => throw new NotImplementedException();

    public ISource<GameEvent> OnGameEvent() => throw new NotImplementedException();

    public IProperty<List<BrindlePlayer>> Players() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> MainPlayer() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> OpponentPlayer() => throw new NotImplementedException();

    public IProperty<string> OpponentPlayerId() => throw new NotImplementedException();

    public IProperty<string> MainPlayerId() => throw new NotImplementedException();

    public void SetLoggingEnabled(bool enabled) => throw new NotImplementedException();

    public List<LogMessage> GetGameModelLog() => throw new NotImplementedException();

    public List<LogMessage> GetGameServiceLog() => throw new NotImplementedException();

    public void Connect() => throw new NotImplementedException();

    public void Disconnect() => throw new NotImplementedException();

    /// <summary>Has the player's turn played for him.</summary>
    public void CompleteMove() => throw new NotImplementedException();

    public ErrorVariant PickBoneyardDice(Dice dice) => throw new NotImplementedException();

    public ErrorVariant PlaceDiceOnBoard(Dice dice, Dice connectTo) => throw new NotImplementedException();

    public void GoOfflineMode() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
