namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the achievements.</summary>
public interface IAchievementsFragmentOpenHandlerFunction
{
    void Execute();
}
