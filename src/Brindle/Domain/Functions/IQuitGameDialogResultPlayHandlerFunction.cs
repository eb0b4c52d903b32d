namespace Kestrova.Common.Domain.Functions;

/// <summary>The player stays at the table.</summary>
public interface IQuitGameDialogResultPlayHandlerFunction
{
    void Execute();
}
