/*
 * Takes type and mode only, as no result exists yet.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>A game begins.</summary>
public interface IGameStartHandlerFunction
{
    void Execute(BrindleGameId gameType, bool multiplayer);
}
