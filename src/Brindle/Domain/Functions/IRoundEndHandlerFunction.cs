/*
 * Receives each finished round's game and outcome, with flags for multiplayer and a real user.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>A round is over.</summary>
public interface IRoundEndHandlerFunction
{
    void Execute(BrindleGameId gameType, bool win, bool multiplayer, bool realUser);
}
