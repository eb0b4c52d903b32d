namespace Kestrova.Common.Domain.Functions;

/// <summary>The main menu shows its first page.</summary>
public interface IHomeFragmentOpenHandlerFunction
{
    void Execute();
}
