using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>The search for somebody to play with begins.</summary>
public interface ISearchOnlineGameHandlerFunction
{
    void Execute(BrindleGameId gameType);
}
