namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the league's tournament.</summary>
public interface ILeagueTourneyFragmentOpenHandlerFunction
{
    void Execute();
}
