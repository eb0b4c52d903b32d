namespace Kestrova.Common.Domain.Functions;

/// <summary>The player looks at one achievement.</summary>
public interface IAchievementDialogOpenHandlerFunction
{
    void Execute();
}
