namespace Kestrova.Common.Domain.Functions;

/// <summary>A token has hit the jackpot.</summary>
public interface IJackpotWonJackpotHandlerFunction
{
    void Execute();
}
