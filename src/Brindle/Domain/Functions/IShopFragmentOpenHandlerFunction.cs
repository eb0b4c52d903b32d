namespace Kestrova.Common.Domain.Functions;

/// <summary>The main menu shows the shop.</summary>
public interface IShopFragmentOpenHandlerFunction
{
    void Execute();
}
