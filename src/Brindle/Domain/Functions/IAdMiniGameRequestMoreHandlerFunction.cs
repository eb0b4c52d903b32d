namespace Kestrova.Common.Domain.Functions;

/// <summary>The player wants to pick another card.</summary>
public interface IAdMiniGameRequestMoreHandlerFunction
{
    void Execute();
}
