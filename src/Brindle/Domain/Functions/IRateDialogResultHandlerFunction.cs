namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has rated the game.</summary>
public interface IRateDialogResultHandlerFunction
{
    void Execute(int stars);
}
