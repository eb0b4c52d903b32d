using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>The player no longer waits for somebody to play with.</summary>
public interface ISearchOnlineCancelHandlerFunction
{
    void Execute(BrindleGameId gameType);
}
