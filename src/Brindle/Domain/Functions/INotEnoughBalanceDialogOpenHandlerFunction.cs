namespace Kestrova.Common.Domain.Functions;

/// <summary>The player is told that something costs too much.</summary>
public interface INotEnoughBalanceDialogOpenHandlerFunction
{
    void Execute();
}
