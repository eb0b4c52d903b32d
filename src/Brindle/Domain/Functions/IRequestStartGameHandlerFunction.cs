using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Functions;

/// <summary>The player wants to play.</summary>
public interface IRequestStartGameHandlerFunction
{
    void Execute(BrindleGameId gameType);
}
