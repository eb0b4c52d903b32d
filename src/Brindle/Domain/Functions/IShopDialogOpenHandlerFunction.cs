namespace Kestrova.Common.Domain.Functions;

/// <summary>The shop opens over another screen.</summary>
public interface IShopDialogOpenHandlerFunction
{
    void Execute();
}
