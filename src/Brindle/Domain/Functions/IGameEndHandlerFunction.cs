/*
 * Takes the game's type, its mode and whether it was won.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>A game is over.</summary>
public interface IGameEndHandlerFunction
{
    void Execute(BrindleGameId gameType, bool multiplayer, bool won);
}
