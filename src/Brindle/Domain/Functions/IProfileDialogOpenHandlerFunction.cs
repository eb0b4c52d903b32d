namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at somebody's profile.</summary>
public interface IProfileDialogOpenHandlerFunction
{
    void Execute();
}
