/*
 * Takes only the game type; LobbyGameStartHandlerFunction inherits its implementation.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>Friends begin a game.</summary>
public interface ILobbyGameStartHandlerFunction
{
    void Execute(BrindleGameId gameType);
}
