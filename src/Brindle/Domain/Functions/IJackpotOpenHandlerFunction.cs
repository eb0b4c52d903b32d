namespace Kestrova.Common.Domain.Functions;

/// <summary>The jackpot opens.</summary>
public interface IJackpotOpenHandlerFunction
{
    void Execute();
}
