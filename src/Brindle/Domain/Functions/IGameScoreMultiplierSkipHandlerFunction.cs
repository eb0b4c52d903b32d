namespace Kestrova.Common.Domain.Functions;

/// <summary>The player leaves the wheel alone.</summary>
public interface IGameScoreMultiplierSkipHandlerFunction
{
    void Execute();
}
