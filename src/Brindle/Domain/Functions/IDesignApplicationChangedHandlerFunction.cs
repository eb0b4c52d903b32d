namespace Kestrova.Common.Domain.Functions;

/// <summary>The player wears another look of the app.</summary>
public interface IDesignApplicationChangedHandlerFunction
{
    void Execute(string designName);
}
