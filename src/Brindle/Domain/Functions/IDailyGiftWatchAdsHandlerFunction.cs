namespace Kestrova.Common.Domain.Functions;

/// <summary>The player watches an ad for a larger gift.</summary>
public interface IDailyGiftWatchAdsHandlerFunction
{
    void Execute();
}
