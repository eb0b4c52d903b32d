namespace Kestrova.Common.Domain.Functions;

/// <summary>The player is asked to rate the game.</summary>
public interface IRateDialogOpenHandlerFunction
{
    void Execute();
}
