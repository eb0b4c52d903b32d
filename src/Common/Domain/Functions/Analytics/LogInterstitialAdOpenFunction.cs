/*
 * Sends the opening of an interstitial ad to the regular services only, while its closing also
 * goes to app-metrics. A null placement is sent as an empty string.
 */
namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that an ad came between two screens.</summary>
public interface ILogInterstitialAdOpenFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogInterstitialAdOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogInterstitialAdOpenFunction
{
    public void Execute(string? placement) => LogRegularEvent(
        AnalyticsEventsRepository.GetInterstitialAdOpenEventName(), new() { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty });
}
