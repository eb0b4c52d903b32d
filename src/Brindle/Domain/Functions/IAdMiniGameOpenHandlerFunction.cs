namespace Kestrova.Common.Domain.Functions;

/// <summary>The game of three cards opens.</summary>
public interface IAdMiniGameOpenHandlerFunction
{
    void Execute();
}
