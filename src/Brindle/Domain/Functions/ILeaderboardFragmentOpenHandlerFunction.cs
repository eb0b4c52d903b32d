namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the best of all.</summary>
public interface ILeaderboardFragmentOpenHandlerFunction
{
    void Execute();
}
