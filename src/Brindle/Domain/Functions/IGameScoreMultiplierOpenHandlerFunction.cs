namespace Kestrova.Common.Domain.Functions;

/// <summary>The wheel that multiplies the next score opens.</summary>
public interface IGameScoreMultiplierOpenHandlerFunction
{
    void Execute();
}
