using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>Friends have finished a game.</summary>
public interface ILobbyGameEndHandlerFunction
{
    void Execute(BrindleGameId gameType);
}
