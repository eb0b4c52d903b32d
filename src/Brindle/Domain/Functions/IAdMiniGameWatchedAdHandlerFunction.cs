namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has watched an ad for a card.</summary>
public interface IAdMiniGameWatchedAdHandlerFunction
{
    void Execute();
}
