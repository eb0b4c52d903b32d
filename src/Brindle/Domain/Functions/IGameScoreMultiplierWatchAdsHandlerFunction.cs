namespace Kestrova.Common.Domain.Functions;

/// <summary>The player has watched an ad for a spin.</summary>
public interface IGameScoreMultiplierWatchAdsHandlerFunction
{
    void Execute();
}
