namespace Kestrova.Common.Domain.Functions;

/// <summary>The player leaves the table.</summary>
public interface IQuitGameDialogResultLeaveHandlerFunction
{
    void Execute();
}
