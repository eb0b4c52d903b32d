namespace Kestrova.Common.Domain.Functions;

/// <summary>The player is asked whether to leave the table.</summary>
public interface IQuitGameDialogOpenHandlerFunction
{
    void Execute();
}
