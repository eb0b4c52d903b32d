namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the league.</summary>
public interface ILeagueFragmentOpenHandlerFunction
{
    void Execute();
}
