using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <inheritdoc />
public sealed class LobbyModel : ILobbyModel
{
    public IProperty<OperationState> ConnectingState() => throw new NotImplementedException();

    public IProperty<BrindleRoom> ActiveRoom() => throw new NotImplementedException();

    public IProperty<GameEvent> GameStartedEvent() => throw new NotImplementedException();

    public IProperty<GameState> GameState() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> MainPlayer() => throw new NotImplementedException();

    public IProperty<BrindlePlayer> OpponentPlayer() => throw new NotImplementedException();

    public IProperty<Optional<Uri>> LobbyInviteLink() => throw new NotImplementedException();

    public void Connect() => throw new NotImplementedException();

    public void Disconnect() => throw new NotImplementedException();

    public void Login() => throw new NotImplementedException();

    public Task<OperationResult> CreateOrJoinLobby(string? inviteRoomId) => throw new NotImplementedException();

    public ErrorVariant CreateGame(GameId gameId, int gameScore) => throw new NotImplementedException();

    public ErrorVariant StartGame() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
