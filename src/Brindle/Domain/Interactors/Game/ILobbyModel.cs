using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Core.Flow;

namespace Kestrova.Common.Domain.Interactors.Game;

/// <summary>A private table for two friends.</summary>
public interface ILobbyModel : IDisposable
{
    IProperty<OperationState> ConnectingState();

    IProperty<BrindleRoom> ActiveRoom();

    IProperty<GameEvent> GameStartedEvent();

    IProperty<GameState> GameState();

    IProperty<BrindlePlayer> MainPlayer();

    IProperty<BrindlePlayer> OpponentPlayer();

    /// <summary>Always empty: the link stands in the room's properties.</summary>
    IProperty<Optional<Uri>> LobbyInviteLink();

    void Connect();

    /// <summary>Leaves for good: this model opens no other lobby.</summary>
    void Disconnect();

    /// <summary>Shows the others who this device's player is.</summary>
    void Login();

    /// <param name="inviteRoomId">That of the friend's lobby; none or an empty one opens a new lobby.</param>
    Task<OperationResult> CreateOrJoinLobby(string? inviteRoomId);

    ErrorVariant CreateGame(GameId gameId, int gameScore);

    ErrorVariant StartGame();
}
