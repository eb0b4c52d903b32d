namespace Kestrova.Common.Domain.Functions;

/// <summary>The player goes from there to the shop.</summary>
public interface INotEnoughBalanceDialogGoToShopClickHandlerFunction
{
    void Execute();
}
