/*
 * Receives the game of a round that begins and whether it is multiplayer.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>A round begins.</summary>
public interface IRoundStartHandlerFunction
{
    void Execute(BrindleGameId gameType, bool multiplayer);
}
