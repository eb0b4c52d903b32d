namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the own profile.</summary>
public interface IMyProfileFragmentOpenHandlerFunction
{
    void Execute();
}
