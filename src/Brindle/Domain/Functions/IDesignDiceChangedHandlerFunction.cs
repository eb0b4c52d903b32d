namespace Kestrova.Common.Domain.Functions;

/// <summary>The player wears another look of the tiles.</summary>
public interface IDesignDiceChangedHandlerFunction
{
    void Execute(string designName);
}
