namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at the styles.</summary>
public interface IInventoryFragmentOpenHandlerFunction
{
    void Execute();
}
