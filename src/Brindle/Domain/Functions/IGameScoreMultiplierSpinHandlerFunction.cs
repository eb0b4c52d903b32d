namespace Kestrova.Common.Domain.Functions;

/// <summary>The player spins the wheel.</summary>
public interface IGameScoreMultiplierSpinHandlerFunction
{
    void Execute();
}
