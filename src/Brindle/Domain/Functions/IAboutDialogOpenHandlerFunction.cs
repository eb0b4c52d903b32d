namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at who made the game.</summary>
public interface IAboutDialogOpenHandlerFunction
{
    void Execute();
}
