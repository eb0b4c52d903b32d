/*
 * Receives the game searched for and the outcome; the matchmaking model passes whether the room is
 * online.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>The search is over.</summary>
public interface ISearchOnlineCompleteHandlerFunction
{
    void Execute(BrindleGameId gameType, bool success);
}
